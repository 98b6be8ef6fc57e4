/*
 * Describes one notice: its identity and revision, texts and links, when and how often to show it,
 * and a map of extras. It only stores these values and neither checks nor applies them; acting on
 * times and repeat flags is up to whoever reads them. Numbers start at 0, flags at false, texts
 * and extras empty rather than null. NotificationBannerInfo builds on this class, and
 * NotificationPayload holds a list of such notices.
 */
namespace Zorpa.Sdk;

/// <summary>One notice. What the server has no word for keeps its first value.</summary>
public class NotificationInfo : Record<NotificationInfo>
{
    private long _noticeId;
    private long _revision;
    private Status _status;
    private string _title = "";
    private string _content = "";
    private string _contentUrl = "";
    /// <summary>
    /// Starts as TypeForceupdate, because that is 0; TypeUnknown is 99 and has to be set.
    /// </summary>
    private Type _type;
    /// <summary>
    /// Independent of _type: neither setter brings the other into line.
    /// </summary>
    private string _typeString = "";
    private int _format;
    private bool _immediately;
    private bool _startupOnly;
    private bool _repeat;
    private int _interval;
    private long _open;
    private long _close;
    private string _link = "";
    private StringStringMap _extras = [];
    private int _btnType;
    private string _marketAppLink = "";

    public NotificationInfo() { }

    public NotificationInfo(NotificationInfo other) => CopyData(other);

    public long getNoticeId() => _noticeId;
    public void setNoticeId(long noticeId) => _noticeId = noticeId;
    public long getRevision() => _revision;
    public void setRevision(long revision) => _revision = revision;
    public Status getStatus() => _status;
    public void setStatus(Status status) => _status = status;
    public string getTitle() => _title;
    public void setTitle(string title) => _title = title;
    public string getContent() => _content;
    public void setContent(string content) => _content = content;
    public string getContentUrl() => _contentUrl;
    public void setContentUrl(string contentUrl) => _contentUrl = contentUrl;
    public Type getType() => _type;
    public void setType(Type type) => _type = type;
    public string getTypeString() => _typeString;
    public void setTypeString(string typeString) => _typeString = typeString;
    public int getFormat() => _format;
    public void setFormat(int format) => _format = format;
    public bool getImmediately() => _immediately;
    public void setImmediately(bool immediately) => _immediately = immediately;
    public bool getStartupOnly() => _startupOnly;
    public void setStartupOnly(bool startupOnly) => _startupOnly = startupOnly;
    public bool getRepeat() => _repeat;
    public void setRepeat(bool repeat) => _repeat = repeat;
    public int getInterval() => _interval;
    public void setInterval(int interval) => _interval = interval;
    public long getOpen() => _open;
    public void setOpen(long open) => _open = open;
    public long getClose() => _close;
    public void setClose(long close) => _close = close;
    public string getLink() => _link;
    public void setLink(string link) => _link = link;
    /// <summary>
    /// Another name for getExtras. Both give the held map, so entries added to it belong to the
    /// notice.
    /// </summary>
    public StringStringMap extras() => _extras;
    public StringStringMap getExtras() => _extras;
    /// <summary>
    /// Replaces all extras with what Copies.Of gives; nothing is merged.
    /// </summary>
    public void setExtras(StringStringMap extras) => _extras = Copies.Of(extras);
    public int getBtnType() => _btnType;
    public void setBtnType(int btnType) => _btnType = btnType;
    public string getMarketAppLink() => _marketAppLink;
    public void setMarketAppLink(string marketAppLink) => _marketAppLink = marketAppLink;

    /// <summary>
    /// WUQNoticeServiceType repeats these numbers for the kinds that can be asked for, so change
    /// both together. Only TypeBanner, 5, has no partner there.
    /// </summary>
    public enum Type
    {
        TypeForceupdate = 0,
        TypeMaintenance = 1,
        TypeUpdate = 2,
        TypeSystem = 3,
        TypePage = 4,
        TypeBanner = 5,
        TypeUnknown = 99,
    }

    /// <summary>
    /// The order sets the numbers, 0 to 2, and the first is what a new notice starts with, so new
    /// members belong at the end.
    /// </summary>
    public enum Status { StatusOpened, StatusSuspended, StatusDeleted }
}
