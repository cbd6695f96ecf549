import { eventType } from '@/core/appEvents';
import { getBarcode } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import {
  getUserAllergenList,
  getUserDiagnosesList,
  type UserAllergy,
  type UserDiagnosis,
} from '../api/healthRecords';
import { DiseaseItemCard } from './DiseaseItemCard';
import { RecordList } from './RecordList';

export const DiseaseRecords = () => {
  const currentBarcode = useAppSelector((state) => getBarcode(state));
  return (
    <RecordList<UserDiagnosis>
      key={currentBarcode}
      fetchRows={(page, size) => getUserDiagnosesList(currentBarcode, page, size)}
      getKey={({ id, diseaseName }) => id ?? diseaseName}
      refreshEvent={eventType.refreshHealthRecordList}
      searchType="disease"
      addText="补充我的疾病信息"
      emptyWords={['请记录你', '曾经出现过的大小疾病', '记录我的疾病']}
      renderRow={({ id, diseaseName, diagnoseInfo, fromModule }) => (
        <DiseaseItemCard
          name={diseaseName}
          age={diagnoseInfo?.diagnoseAge}
          showFromQuestionnaire={!!fromModule}
          handlePress={() =>
            navigator.push('research/health-record/edit', {
              currentBarcode,
              diseaseAge: diagnoseInfo?.diagnoseAge,
              diseaseName,
              diagnoseId: id,
              showFromQuestionnaire: !!fromModule,
            })
          }
        />
      )}
    />
  );
};

export const AllergenRecords = () => {
  const currentBarcode = useAppSelector((state) => getBarcode(state));
  return (
    <RecordList<UserAllergy>
      key={currentBarcode}
      fetchRows={(page, size) => getUserAllergenList(currentBarcode, page, size)}
      getKey={({ id, allergenName }) => id ?? allergenName}
      refreshEvent={eventType.refreshHealthRecordAllergenList}
      searchType="allergen"
      addText="记录引起不适或过敏的物质"
      emptyWords={['请记录', '会引起你身体不适或过敏的物质', '记录引起不适或过敏的物质']}
      renderRow={({ id, allergenName, allergyInfo }) => (
        <DiseaseItemCard
          name={allergenName}
          age={allergyInfo?.initialOccuranceAge}
          handlePress={() =>
            navigator.push('research/search/add-allergen-project', {
              allergenName,
              allergenId: id,
            })
          }
        />
      )}
    />
  );
};
