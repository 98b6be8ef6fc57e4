/*
 * Checks what the protocol messages share: writing and reading as protobuf bytes and as JSON,
 * tolerance for unknown fields, errors on broken input, and saving to the device. Fixed samples
 * pin the exact bytes, while AllMessages supplies a filled message by name for the round trips.
 * Read calls the generic Message.Create through reflection, as those types are known only at run
 * time.
 */
using System.Text.Json;
using Google.Protobuf;
using Google.Protobuf.WellKnownTypes;
using PB.Common;
using PB.Enum;
using PB.Home;
using PB.Stage;

namespace Zorpa.Tests;

public class MessageTests
{
    /// <summary>
    /// Defaults aren't written, but a submessage that is set is, as 1A00. 1020 is FC07 (124 + 7 *
    /// 128), -1 takes ten bytes, and tags from field 16 on take two, such as DA01 for field 27.
    /// </summary>
    public static TheoryData<Message, string> WireForms => new()
    {
        { new PBFailResponse { ErrorMessage = "" }, "" },
        { new PBFailResponse { ErrorCode = 1020 }, "08FC07" },
        { new PBFailResponse { ErrorCode = -1 }, "08FFFFFFFFFFFFFFFFFF01" },
        { new PBLongListResponse { Val = { 1, 2 } }, "0A020102" },
        { new PBUserChurros { TimeStamp = new Timestamp() }, "1A00" },
        { new PBStageBalance { StageType = PBStageType.Limit, SnakeValues = "{}" }, "100372027B7D" },
        { new PBHomeResponse { UserPhotoSetNo = { 3 }, WarnMessageKey = "#" }, "DA010103FA010123" },
    };

    [Theory]
    [MemberData(nameof(WireForms))]
    public void Wire_form(Message message, string bytes) => Assert.Equal(bytes, Convert.ToHexString(message.ToByte()));

    [Theory]
    [MemberData(nameof(AllMessages.Names), MemberType = typeof(AllMessages))]
    public void Every_field_comes_back_from_bytes_and_from_json(string name)
    {
        var message = AllMessages.Filled(name);

        Assert.Equal(message, Read(message, message.ToByte()));
        Assert.Equal(message, Read(message, ObjectMapper.Write(message)));
    }

    [Fact]
    public void Fields_of_a_newer_server_are_kept()
    {
        // Field 9, and field 1 as a text.
        var bytes = Convert.FromHexString("48050A0141");

        var reply = Message.Create<PBFailResponse>(bytes);

        // ErrorCode is a varint, so a text under its number is set aside as an unknown field. Such
        // fields are written back and count in comparisons.
        Assert.Equal(0, reply.ErrorCode);
        Assert.Equal(bytes, reply.Clone().ToByte());
        Assert.NotEqual(new PBFailResponse(), reply);
    }

    [Fact]
    public void Json_has_properties_by_name_and_enumerations_by_number()
    {
        var request = new PBGameEndRequest { StageType = PBStageType.Gostop, UsedItems = { new PBUsedItem { ItemId = "a" } } };

        var json = JsonDocument.Parse(ObjectMapper.Write(request)).RootElement;

        Assert.Equal(2, json.GetProperty("StageType").GetInt32());
        Assert.Equal("a", json.GetProperty("UsedItems")[0].GetProperty("ItemId").GetString());
        // Fields at their default are written too, unlike in the bytes.
        Assert.Equal(PBGameEndRequest.Descriptor.Fields.InDeclarationOrder().Count, json.EnumerateObject().Count());
    }

    /// <summary>
    /// Names match in any case, unknown members are skipped, and an object under result replaces
    /// the outer one: the last case is true inside, false outside.
    /// </summary>
    [Theory]
    [InlineData("""{"Success":true}""")]
    [InlineData("""{"success":true,"Later":[1]}""")]
    [InlineData("""{"Success":false,"result":{"Success":true}}""")]
    public void Json_is_read_leniently(string json) => Assert.True(Message.Create<PBSuccessResponse>(json)!.Success);

    [Fact]
    public void Missing_and_empty_members_leave_a_message_empty()
    {
        const string json = """{"StageBalance":null}""";

        Assert.Equal(new PBGetStageBalanceResponse(), Message.Create<PBGetStageBalanceResponse>(json));
        Assert.Null(Message.Create<PBGetStageBalanceResponse>(""));
    }

    [Theory]
    [InlineData("[]")]
    [InlineData("{")]
    [InlineData("""{"Val":null}""")]
    [InlineData("""{"result":[]}""")]
    public void Broken_json_is_an_error(string json) =>
        Assert.ThrowsAny<JsonException>(() => Message.Create<PBStringResponse>(json));

    /// <summary>
    /// A tag without its value, a length of 5 with two bytes behind it, and an end-group tag
    /// without a start. NoResponse leaves its bytes unparsed, so it takes them.
    /// </summary>
    [Theory]
    [InlineData("08")]
    [InlineData("12054142")]
    [InlineData("0C")]
    public void Broken_bytes_are_an_error_unless_nobody_reads_them(string bytes)
    {
        Assert.Throws<InvalidProtocolBufferException>(() => Message.Create<PBFailResponse>(Convert.FromHexString(bytes)));
        Assert.Empty(Message.Create<NoResponse>(Convert.FromHexString(bytes)).ToByte());
    }

    [Fact]
    public void A_map_keeps_itself_on_the_device()
    {
        var saved = new Dictionary<string, string>();
        SavingMessage.Store = saved.Add;
        var map = new PBGetStageResponse { MapRawData = """{"a":1}""", Hash = "h" };

        map.Save("Localapi/stage/MAIN/1");
        new PBGetStageRequest { Hash = "h" }.Save("other");

        // A single entry proves that the request saved nothing.
        Assert.Equal(map, Message.Create<PBGetStageResponse>(Assert.Single(saved).Value));
    }

    /// <summary>
    /// T is the compile-time type of the form and picks the overload for bytes or for JSON.
    /// </summary>
    private static object? Read<T>(Message like, T form) => typeof(Message).GetMethod(nameof(Message.Create), [typeof(T)])!
        .MakeGenericMethod(like.GetType()).Invoke(null, [form]);
}
