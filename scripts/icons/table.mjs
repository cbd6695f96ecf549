// Every icon by name and where its shape comes from. A text names a shape of the icon family, then
// its weight where it differs from the usual one for the size, then how much of it to show:
// 'caret-right bold 65%'. After a change run `node scripts/makeIcons.mjs`.
import * as drawn from './drawn.mjs';

const INK = '#28282A';
const BLUE = '#007AFF';
const GREEN = '#2FB65A';
const ORANGE = '#FC7736';
const YELLOW = '#F2A20C';
const PURPLE = '#7C6FD6';
const CORAL = '#F55351';
const TEAL = '#1FA8A0';

/** One colour, meant to be recoloured. */
const mono = (shape, color = INK) => ({ shape, color });
/** A soft ground under an outline of the same colour. */
const duo = (shape, color) => ({ shape: `${shape} duotone`, color });
/** A symbol on a disc. */
const disc = (shape, ground, color = '#FFFFFF') => ({ shape, ground, color });

/** Single-colour glyphs that the tabs and the first screens show. */
export const firstGlyphs = {
  ic_29_home: 'house',
  ic_29_home_solid: 'house fill',
  ic_29_health: 'heartbeat',
  ic_29_health_solid: 'heartbeat fill',
  ic_29_leaf: 'leaf',
  ic_29_leaf_solid: 'leaf fill',
  ic_29_store: 'storefront',
  ic_29_store_solid: 'storefront fill',
  ic_29_me: 'user',
  ic_29_me_solid: 'user fill',

  ic_14_tick: 'check bold',
  ic_16_alert_tiny_solid: 'warning-circle fill',
  ic_20_arrow: 'caret-right 85%',
  ic_20_arrow_small: 'caret-right bold 65%',
  ic_20_close_small: 'x bold 75%',
  ic_20_search: 'magnifying-glass',
  ic_26_back_button: 'caret-left',
  ic_26_close: 'x',
  ic_26_menu: 'dots-three bold',
  ic_26_notifications: 'bell',
  ic_26_phone: 'device-mobile',
  ic_26_scan: 'scan',
  ic_26_wechat: 'wechat-logo fill',

  // Toasts, and the page that shows without a network: needed when nothing more can be loaded.
  ic_60_big_no_wifi: 'wifi-slash',
  ic_26_excalmatory_circle: 'warning-circle',
  ic_26_checked_circle: 'check-circle',
  ic_26_alert: 'warning',
};

export const glyphs = {
  ic_7w_20h_persents: drawn.percent,

  ic_12_arrow_mini: 'caret-right',
  ic_12_calculator: 'calculator',
  ic_12_card: 'cards',
  ic_12_lable: 'medal',
  ic_12_lock_mini: 'lock-simple',
  ic_12_microscope: 'microscope',
  ic_12_test_tube: 'test-tube',

  ic_15_tube_tiny: 'test-tube',
  ic_16_alert_circle_tiny: 'info',
  ic_16_arrow_tiny: 'caret-right 80%',
  ic_16_book_tiny: 'book-open',
  ic_16_close_tiny: 'x 85%',
  ic_16_filter: 'funnel',
  ic_16_reload: 'arrow-clockwise',
  ic_16_star: 'star fill',
  ic_16_tree: 'tree-structure',
  // Marks a card that is locked until it is upgraded.
  ic_16_update: 'lock-simple fill',

  ic_20_check: 'check bold',
  ic_20_check_small: 'check bold 80%',
  ic_20_checkbox: 'check-square fill',
  ic_20_checkbox_outline: 'square',
  ic_20_plus_sign: 'plus bold 75%',
  ic_20_plus_sign_medium: 'plus bold',
  ic_20_qr_code: 'qr-code',
  ic_20_radio_button: 'radio-button fill',
  ic_20_radio_button_outline: 'circle',

  ic_24_angry_face_line: 'smiley-angry',
  ic_24_cart: 'shopping-cart',
  ic_24_chat_line: 'chat-circle-dots',
  ic_24_female_line: 'gender-female',
  ic_24_like_line: 'heart',
  ic_24_like_solid: 'heart fill',
  ic_24_male_line: 'gender-male',
  // Points down, out of a bubble above it.
  ic_24_rounder_triangle: 'caret-down fill',
  ic_24_share_line: 'share-fat',
  ic_24_thumb_down_line: 'thumbs-down',
  ic_24_thumb_down_solid: 'thumbs-down fill',
  ic_24_thumb_up_line: 'thumbs-up',
  ic_24_thumb_up_solid: 'thumbs-up fill',

  // Headings of report items and of the knowledge about them.
  ic_24_basis: 'graduation-cap',
  ic_24_factor: 'shield-check',
  ic_24_feedback: 'chat-circle-text',
  ic_24_gene: 'dna',
  ic_24_knowledge: 'book-open-text',
  ic_24_log: 'clock-counter-clockwise',
  ic_24_research: 'flask',
  ic_24_result: 'clipboard-text',
  ic_24_self_test: 'magnifying-glass-plus',
  ic_24_symptom: 'thermometer',
  ic_24_diagnosis: 'stethoscope',
  ic_24_tips: 'lightbulb',
  ic_24_star_solid: 'star fill',

  ic_26_add: 'plus',
  ic_26_arrow_circle: 'arrow-circle-up fill',
  ic_26_back: 'caret-left',
  ic_26_double_quotation: 'quotes fill',
  ic_26_download: 'download-simple',
  ic_26_play: 'play fill',
  ic_26_flashlight_line: 'flashlight',
  ic_26_flashlight_solid: 'flashlight fill',
  ic_26_photo: 'image',
  ic_26_question_circle: 'question',
  ic_26_search: 'magnifying-glass',
  ic_26_share: 'share-fat',

  ic_28_accept: 'handshake',
  ic_28_find_relatives: 'user-focus',
  ic_28_gift: 'gift',
  ic_28_refuse: 'hand-palm',
  ic_28_sand: 'hourglass-medium',
  ic_29_social: 'chats-circle',

  ic_48_buy_line: 'handbag',
  ic_48_compare_line: 'intersect',
  ic_48_express_line: 'truck',
  ic_48_locate: drawn.pin,
  ic_48_message: 'chat-dots',
  ic_48_origins: 'globe-hemisphere-east',
  ic_48_relatives: 'users-three',
  ic_48_tube_line: 'test-tube',
  ic_48_our_lab: 'flask',
  ic_48_chip_lab: 'cpu',

  // The modules of the health report, in white on their cards.
  ic_48_report_bright: 'sparkle fill',
  ic_48_report_cancer: 'shield-plus fill',
  ic_48_report_disease: 'heartbeat fill',
  ic_48_report_drug: 'pill fill',
  ic_48_report_fitness: 'barbell fill',
  ic_48_report_inherit: 'dna fill',
  ic_48_report_nutrition: 'carrot fill',
  ic_48_report_pregnancy: 'baby fill',
  ic_48_report_skin: 'drop fill',
  ic_48_report_trait: 'fingerprint fill',

  ic_60_big_exclamation_mark: 'warning-circle',
  ic_60_big_plus_mark: 'plus-circle',
  ic_60_big_question_mark: 'question',
  ic_60_dataerror: 'file-x',
  ic_60_servererror: 'cloud-x',

  ic_72_app_line: 'device-mobile',
  ic_72_book: 'book-open',
  ic_72_express_line: 'truck',
  ic_72_saliva_line: 'drop',
  ic_72_tube_line: 'test-tube',
};

/** Icons with colours of their own that the first screens and the loading overlay show. */
export const firstPictures = {
  kelpa_logo_36: drawn.logo,
  ic_24_loading_blue: drawn.spinner(BLUE),
  ic_24_loading_gray: drawn.spinner('#909095'),
  ic_24_loading_white: drawn.spinner('#FFFFFF'),
  ic_28_loading_gray: drawn.spinner('#909095'),
  ic_42_loading_gray: drawn.spinner('#909095'),
  '20_arrow_mini': mono('caret-right bold 65%'),
  ic_20_switch: mono('arrows-left-right'),
  ic_26_store: mono('storefront'),
};

export const pictures = {
  kelpa: drawn.wordmark,
  dearfriend: drawn.dearFriend,

  '14_subtraction': mono('minus'),
  '14_tick': mono('check'),
  '16_chat': mono('chat-circle-dots'),
  '16_limit': mono('prohibit'),
  '16_select': mono('funnel-simple'),
  '16_star': mono('star fill', '#FFA422'),
  ic_16_information: mono('info'),

  '20_checked_circle': mono('check-circle fill'),
  '20_close_small': mono('x bold 75%'),
  ic_20_add: mono('plus bold', BLUE),
  ic_20_arrow_mini: mono('caret-right bold 65%'),
  ic_20_check_small: mono('check bold 80%'),
  ic_22_checked_circle_color: mono('check-circle fill', BLUE),

  '24_arrow': mono('caret-right'),
  '24_book': mono('book-open'),
  '24_enter': mono('sign-in'),
  '24_photo_line': mono('image'),
  '24_plus_small': mono('plus 80%'),
  '24_ydna_line': mono('dna'),
  color_24_moments: disc('aperture', YELLOW),
  ic_24_angry_face_color: duo('smiley-angry', CORAL),
  ic_24_edit: mono('pencil-simple-line'),
  ic_24_location_solid: mono('map-pin fill', BLUE),

  '26_apple_logo': mono('apple-logo fill'),
  '26_barcode': mono('barcode'),
  '26_cash': mono('money'),
  '26_document': mono('file-text'),
  '26_menu': mono('dots-three bold'),
  '26_search': mono('magnifying-glass'),
  '26_share': mono('share-fat'),
  '26_upload': mono('upload-simple'),

  color_28_community: duo('heartbeat', CORAL),
  color_ic_28_scan: duo('scan', BLUE),
  color_ic_28_tube: duo('test-tube', TEAL),
  ic_28_add_color: duo('plus-circle', BLUE),
  ic_28_balance_color: duo('wallet', YELLOW),
  ic_28_coupons_color: duo('ticket', CORAL),
  ic_28_feedback_color: duo('headset', TEAL),
  ic_28_gene_card_color: duo('cards', PURPLE),
  'ic_28_logo_color-copy': drawn.logoMark,
  ic_28_order_color: duo('receipt', ORANGE),
  ic_28_settings_color: duo('gear-six', '#747486'),
  ic_28_share_color: duo('share-fat', GREEN),
  ic_28_social_color: duo('chats-circle', PURPLE),
  ic_28_switch_color2: duo('user-switch', BLUE),
  ic_28_tube_color: duo('test-tube', TEAL),
  '29_discover': duo('compass', ORANGE),
  '29_pencil': mono('pencil-simple'),

  ic_34_upgrade: duo('sparkle', ORANGE),
  ic_36_bulb_color: duo('lightbulb', YELLOW),
  ic_36_document_color: duo('clipboard-text', BLUE),
  ic_36_update_color: duo('arrows-clockwise', BLUE),

  ic_40_official_avatar: disc('bell fill', BLUE),
  ic_40_community_color: disc('chats-circle fill', PURPLE),
  ic_40_project_color: disc('flask fill', TEAL),
  ic_40_claimed_family: disc('tree fill', GREEN),
  ic_40_clue: disc('magnifying-glass bold', '#A3A3AD'),
  ic_40_old_chat: disc('archive fill', '#A3A3AD'),

  ic_48_font_size: disc('text-aa', '#E8E8ED', '#424244'),
  ic_48_refresh: disc('arrow-clockwise', '#E8E8ED', '#424244'),
  ic_48_switch_profile: disc('user-switch', '#E8E8ED', '#424244'),
  ic_50_genotype_1: drawn.genotype(false, false),
  ic_50_genotype_2: drawn.genotype(true, false),
  ic_50_genotype_3: drawn.genotype(false, true),
  ic_50_genotype_4: drawn.genotype(true, true),

  '60_error': mono('x-circle fill', '#FF3B30'),
  ic_60_big_checked: mono('check-circle fill', BLUE),
  ic_62_download: disc('download-simple', BLUE),
  ic_62_moments: disc('aperture', YELLOW),
  ic_62_wechat: disc('wechat-logo fill', GREEN),
  ic_62_weibo: drawn.microblog,

  ic_72_ask: duo('chats-circle', BLUE),
  ic_72_baby: duo('baby', ORANGE),
  ic_72_coffee: duo('coffee', ORANGE),
  ic_72_diabetes: duo('drop', ORANGE),
  ic_72_ear: duo('ear', BLUE),
  ic_72_fruit_color: duo('carrot', ORANGE),
  ic_72_head: duo('brain', PURPLE),
  ic_72_heart: duo('heartbeat', CORAL),
  ic_72_medicine: duo('pill', GREEN),
  ic_72_red_heart: duo('heart', CORAL),
  ic_72_scale: duo('barbell', TEAL),
  ic_72_skin: duo('hand-palm', CORAL),
  ic_72_tumor: duo('shield-plus', GREEN),
  ic_72_wgs_flagship: duo('dna', PURPLE),
};
