namespace Zorpa;

/// <summary>A model of a visitor, for example "wenri_basic".</summary>
public sealed class CharacterData : BaseData<CharacterToken>
{
    /// <summary>How messages of the server name the character.</summary>
    public int No { get; private set; }
    public string Id { get; private set; } = "";
    /// <summary>All models of one visitor share it; it is also the name of their bubble colour.</summary>
    public string GroupId { get; private set; } = "";
    public int MaxLevel { get; private set; }
    /// <summary>Shown as earned when the character's mission in the town ends.</summary>
    public int Heart { get; private set; }
    public int Order { get; private set; }
    /// <summary>A <see cref="CharacterGrade"/>.</summary>
    public int Grade { get; private set; }
    /// <summary>Players who don't own the character see it in lists.</summary>
    public bool Enabled { get; private set; }

    public string Name => Localizator.ToLocalString(_name);
    public string Description => Localizator.ToLocalString(_description);
    public string AlbumHashTag => Localizator.ToLocalString(_albumHashTag);
    public string AlbumDesc => Localizator.ToLocalString(_albumDesc);
    public string AlbumLike => Localizator.ToLocalString(_albumLike);
    public string AlbumDislike => Localizator.ToLocalString(_albumDislike);
    public string AlbumEat => Localizator.ToLocalString(_albumEat);
    public string AlbumHate => Localizator.ToLocalString(_albumHate);
    public string AlbumHabit => Localizator.ToLocalString(_albumHabit);
    public string AlbumNotes => Localizator.ToLocalString(_albumNotes);

    [MessageKey("name")] private string _name { get; set; } = "";
    [MessageKey("desc")] private string _description { get; set; } = "";
    [MessageKey("album_hashtag")] private string _albumHashTag { get; set; } = "";
    [MessageKey("album_desc")] private string _albumDesc { get; set; } = "";
    [MessageKey("album_like")] private string _albumLike { get; set; } = "";
    [MessageKey("album_dislike")] private string _albumDislike { get; set; } = "";
    [MessageKey("album_eat")] private string _albumEat { get; set; } = "";
    [MessageKey("album_hate")] private string _albumHate { get; set; } = "";
    [MessageKey("album_habit")] private string _albumHabit { get; set; } = "";
    [MessageKey("album_notes")] private string _albumNotes { get; set; } = "";

    /// <summary>Found in the better eggs.</summary>
    public bool IsEggPremium => (CharacterGrade)Grade is CharacterGrade.S or CharacterGrade.SS or CharacterGrade.SS_PLUS;

    public bool IsPremium => (CharacterGrade)Grade is CharacterGrade.SS or CharacterGrade.SS_PLUS;

    protected override string Key => Id;

    public override void Parse(CharacterToken token)
    {
        No = token.char_no;
        Id = token.char_id ?? "";
        GroupId = token.char_group_id ?? "";
        MaxLevel = token.max_level;
        Heart = token.mission_heart;
        Order = token.order;
        Grade = token.grade;
        Enabled = token.enable;
        SetMessageKeys();
    }

    public override void Validate() => CheckLevel(MaxLevel);

    /// <summary>What the picture of the grade is called.</summary>
    public string GetGradeKey() => GetGradeKey(Grade);

    public static string GetGradeKey(int grade) => (CharacterGrade)grade switch
    {
        CharacterGrade.A => "A",
        CharacterGrade.S => "S",
        CharacterGrade.SS or CharacterGrade.SS_PLUS => "SS",
        _ => "",
    };

    /// <summary>0 for a character that the player doesn't have.</summary>
    public int GetCurrentLevel() => CharacterManager.GetCharacter(Id)?.Level ?? 0;
}
