import { lazyComponent as screen } from '@/components/lazyComponent';
import { ownPersonScreen, personScreen } from '@/navigation/personScreens';
import type { ScreenTable } from '@/navigation/routes';

export const sctScreens = {
  'scan/home': screen(() => import('./scan/Scan'), 'Scan'),
  'sct/ancestral/home': screen(() => import('./binding/origin/AncestralHome'), 'AncestralHome'),
  'sct/bind/nation': screen(() => import('./binding/origin/Nation'), 'Nation'),
  'sct/bind/birthplace': ownPersonScreen(
    () => import('./edit/ChangeBirthplace'),
    'ChangeBirthplace',
  ),
  'sct/change/birthday': ownPersonScreen(() => import('./edit/ChangeBirthday'), 'ChangeBirthday'),
  'sct/change/nation': ownPersonScreen(() => import('./edit/ChangeNation'), 'ChangeNation'),
  'sct/bind/genetic-comparison': screen(
    () => import('./binding/person/relations'),
    'ChooseRelation',
  ),
  'sct/bind/genetic-comparison/select-family': screen(
    () => import('./binding/person/relations'),
    'SelectFamily',
  ),
  'sct/barcode': screen(() => import('./binding/barcode/SctBind'), 'SctBind'),
  'sct/bind/birthday': screen(() => import('./binding/person/ChooseBirthday'), 'ChooseBirthday'),
  'sct/bind/check': screen(() => import('./binding/confirm/BindCheck'), 'BindCheck'),
  'sct/bind/choose-sex': screen(() => import('./binding/person/ChooseSex'), 'ChooseSex'),
  'sct/bind/couple-check': screen(
    () => import('./binding/checks/BindCoupleCheck'),
    'BindCoupleCheck',
  ),
  'sct/bind/replace-check': screen(
    () => import('./binding/checks/BindReplaceCheck'),
    'BindReplaceCheck',
  ),
  'sct/bind/upgrade-check': screen(
    () => import('./binding/checks/BindUpgradeCheck'),
    'BindUpgradeCheck',
  ),
  'sct/bind/example': screen(() => import('./binding/sample/BindExample'), 'BindExample'),
  'sct/bind/select-collect': screen(
    () => import('./binding/sample/SelectCollect'),
    'SelectCollect',
  ),
  'sct/bind/select-collect-date': screen(
    () => import('./binding/sample/SelectCollectDate'),
    'SelectCollectDate',
  ),
  'sct/bind/surname': screen(() => import('./binding/person/SurName'), 'SurName'),
  'sct/bind/username': screen(() => import('./binding/person/UserName'), 'UserName'),
  'sct/check/surname': screen(() => import('./binding/person/CheckSurName'), 'CheckSurName'),
  'sct/detail/sct-status': screen(() => import('./progress/SctStatus'), 'SctStatus'),
  'sct/person-select': screen(
    () => import('./binding/person/BindPersonSelect'),
    'BindPersonSelect',
  ),
  'sct/person-select/confirm-use-sample': screen(
    () => import('./binding/person/ConfirmUseSample'),
    'ConfirmUseSample',
  ),
  'sct/questionnaire-guide': screen(
    () => import('./binding/confirm/BindQuestionnaireGuide'),
    'BindQuestionnaireGuide',
  ),
  'usercenter/ancestor-auth': screen(
    () => import('./binding/consents/AncestorAuth'),
    'AncestorAuth',
  ),
  'usercenter/authorize': screen(() => import('./binding/consents/documents'), 'Authorize'),
  'usercenter/onlinesearch-authorize': screen(
    () => import('./binding/consents/documents'),
    'OnlineSearchAuthorize',
  ),
  'usercenter/use-statement': screen(() => import('./binding/consents/documents'), 'UseStatement'),
  'family-tree/qr-prompt': screen(() => import('./shares/textPages'), 'GetFamilyQrPrompt'),
  'sct/list': screen(() => import('./persons/SctList'), 'SctList'),
  'sct/switch': screen(() => import('./persons/SwitchSct'), 'SwitchSct'),
  'sct/browse': screen(() => import('./persons/BrowseSct'), 'BrowseSct'),
  'sct/detail': screen(() => import('./persons/SctDetail'), 'SctDetail'),
  'sct/detail/info': personScreen(() => import('./persons/SctDetailInfo'), 'SctDetailInfo'),
  'sct/check/service-detail': screen(
    () => import('./persons/CheckServiceDetail'),
    'CheckServiceDetail',
  ),
  'sct/detail/download-data': screen(() => import('./persons/DownloadSctData'), 'DownloadSctData'),
  'sct/detail/myqr': ownPersonScreen(() => import('./shares/MyQrcode'), 'MyQrcode'),
  'sct/detail/authorization-list': ownPersonScreen(
    () => import('./shares/AuthorizationList'),
    'AuthorizationList',
  ),
  'sct/share/detail': screen(() => import('./persons/SctDetail'), 'SctDetail'),
  'sct/detail/share-permission': screen(() => import('./shares/textPages'), 'ShareSctDetail'),
  'sct/detail/edit/surname': ownPersonScreen(
    () => import('./edit/ChangeSurname'),
    'ChangeSctSurname',
  ),
  'sct/detail/edit/family-song': ownPersonScreen(
    () => import('./edit/ChangeFamilySong'),
    'ChangeSctName',
  ),
  'sct/change/username': ownPersonScreen(() => import('./edit/ChangeName'), 'ChangeSctName'),
  'sct/change/city': ownPersonScreen(() => import('./edit/ChangeCity'), 'GeneRelationHabitat'),
  'sct/change/ancestry-story': ownPersonScreen(
    () => import('./edit/ChangeStory'),
    'AncestorStoryDetail',
  ),
} satisfies ScreenTable;
