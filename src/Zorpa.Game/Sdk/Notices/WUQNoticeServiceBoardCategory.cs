/*
 * Names the kind of board for WUQNoticeService.showBoard, which opens the page by document and
 * title whatever the category.
 */
namespace Zorpa.Sdk;

public enum WUQNoticeServiceBoardCategory { WUQNoticeBoardNotice, WUQNoticeBoardHelp, WUQNoticeBoardTerms }
