/**
 * Styles under which the image host scales a picture: `<address>!<style name>` is its address.
 */
export const FEED_LIST_SMALL = 'feed_list_small';
export const FEED_LIST_BANNER = 'feed_banner';
export const FEED_LIST_WIDE = 'feed_list_wide';
export const FEED_DETAIL_BANNER = 'feed_detail_banner';
export const GEN_RELATIONSHIP_CHAT = 'gene_relationship_chat';
export const CMTY_LIST = 'cmty_list';
export const RESEARCH_BANNER = 'research_banner';
export const RESEARCH_LIST_INSIGHT = 'research_list_insight';
export const RESEARCH_QUESTIONNAIRE_LIST = 'research_questionnaire_list';
export const LABORATORY_LIST_SMALL = 'laboratory_list_small';
export const LABORATORY_LIST_BANNER = 'laboratory_list_banner';
export const LIFESTORY_LIST = 'lifestory_list';
export const LIFESTORY_LIST_ONLYONE = 'lifestory_list_onlyone';
export const LIFESTORY_DETAIL = 'lifestory_detail';
export const LIFESTORY_DETAIL_ONLYONE = 'lifestory_detail_onlyone';
export const USER_AVATAR = 'user_avatar';
