using System.Text.Json;
using MessagePack;
using Net;
using Server.Proto;

namespace Tests;

/// <summary>What travels is agreed with every server there is: so it is written down here byte by byte.</summary>
public sealed class WireTests
{
    private const long Noon = 638764272000000000; // 1 March 2025, 12:00 UTC

    [Theory]
    [InlineData("", 0x451F96A8), InlineData("a", 0x2F6BC768), InlineData("ab", 0xD219A183), InlineData("abc", 0x2EAD826E), InlineData("abcd", 0xA6E8FEE2)]
    [InlineData("Server.Proto.Hé", 0xC912D071)]
    public void A_text_has_the_hash_it_has_everywhere(string text, uint hash) => Assert.Equal(hash, MurmurHash3.Hash(text, 27));

    [Fact]
    public void Every_class_that_travels_has_its_number()
    {
        Dictionary<string, uint> numbers = new()
        {
            ["NetConnectMessage"] = 0x5DBEA2C3, ["NetDisConnectMessage"] = 0x0F9F860A, ["GameSaveRequest"] = 0xC1A4F2D8, ["GameSaveResponse"] = 0x3EE52E73,
            ["GameLoadRequest"] = 0x4E6CB595, ["GameLoadResponse"] = 0xD1F53668, ["EventSceneRequest"] = 0x071C2621, ["EventSceneResponse"] = 0xEFF9EBCE,
            ["UploadScore"] = 0x96BDC1CC, ["UploadScoreResponse"] = 0x16E05FD5, ["RankingRequest"] = 0x3066E3A6, ["RankingData"] = 0x7C7E5487,
            ["RankingResponse"] = 0xA0CA8B14, ["EventSceneDataPush"] = 0x9EF83556, ["ChangeUserInfoRequest"] = 0xD0C6271E,
            ["ChangeUserInfoResponse"] = 0x0E1BBFAC, ["LoginRequest"] = 0xE82A85CF, ["LoginResponse"] = 0x94EEFE04, ["LoginBindingRequest"] = 0x84C73DF4,
            ["LoginBindingResponse"] = 0x32E02FAA, ["ErrorCodeResponse"] = 0xA4DE6E29, ["PromptResponse"] = 0x8E111D7A, ["HearBeat"] = 0xA04C98DB,
            ["Message"] = 0x87CF0607, ["EventData"] = 0xA23A6389, ["SaveData"] = 0x32E80868, ["UserInfo"] = 0x837051A1,
        };
        Assert.Equal(numbers.OrderBy(pair => pair.Key),
            PolymorphicTypeMapper.TypeToId.Select(pair => KeyValuePair.Create(pair.Key.Name, (uint)pair.Value)).OrderBy(pair => pair.Key));
    }

    public static TheoryData<Message, string> Short => new()
    {
        { new EventSceneRequest { UniId = 202 }, "13000000 21261c07 92d2071c262181a5556e694964ccca" },
        {
            new ChangeUserInfoRequest { NewName = "Zoë", NewIcon = 300, UniId = 127 },
            "2a000000 1e27c6d0 92d2d0c6271e83a74e65774e616d65a45a6fc3aba74e657749636f6ecd012ca5556e6949647f"
        },
        {
            new ChangeUserInfoRequest { NewIcon = -33, UniId = 65536 },
            "29000000 1e27c6d0 92d2d0c6271e83a74e65774e616d65c0a74e657749636f6ed0dfa5556e694964ce00010000"
        },
        {
            new HearBeat { ClientTimeTick = Noon, UniId = 201 },
            "3b000000 db984ca0 92d2a04c98db83ae436c69656e7454696d655469636bcf08dd58b897c56000ae53657276657254696d655469636b00a5556e694964ccc9"
        },
        {
            new HearBeat { ClientTimeTick = Noon, ServerTimeTick = Noon + 10000000, UniId = 255 },
            "43000000 db984ca0 92d2a04c98db83ae436c69656e7454696d655469636bcf08dd58b897c56000ae53657276657254696d655469636bcf08dd58b8985df680a5556e694964ccff"
        },
    };

    [Theory, MemberData(nameof(Short))]
    public void A_short_message_travels_as_it_is(Message message, string frame)
    {
        Assert.Equal(Bytes(frame), Frame.Serialize(message));
        Assert.Equal(Tell(message), Tell(Frame.Deserialize(Bytes(frame))));
    }

    [Fact]
    public void From_64_bytes_on_a_message_is_compressed()
    {
        Assert.Equal((71, 0x92), Measure(33));
        Assert.Equal(0xc7, Measure(34).First);

        var login = new LoginRequest
        {
            DeviceId = "dev-1", PlatformType = "android", PlatformToken = "", GuestId = "", ClientVersion = 1001002, PackageName = "com.example.game",
            PackageVersion = "1.0.5(12)", IsNewLogin = true, UniId = 200,
        };
        var frame = Frame.Serialize(login);
        Assert.Equal(Bytes("63 d2000000aa"), frame[10..16]); // kind of the packet, and the 170 bytes below
        Assert.Equal(
            Bytes("""
                92d2e82a85cf8aa84465766963654964a56465762d31ac506c6174666f726d54797065a7616e64726f6964ad506c6174666f726d546f6b656ea0a7477565737449
                64a0a8437573746f6d4964c0ad436c69656e7456657273696f6ece000f462aab5061636b6167654e616d65b0636f6d2e6578616d706c652e67616d65ae5061636b
                61676556657273696f6ea9312e302e3528313229aa49734e65774c6f67696ec3a5556e694964ccc8
                """),
            MessagePackSerializer.Serialize<Message>(login, Frame.Options.WithCompression(MessagePackCompression.None)));
        Assert.Equal(Tell(login), Tell(Frame.Deserialize(frame)));

        static (int Length, int First) Measure(int letters)
        {
            var frame = Frame.Serialize(new ErrorCodeResponse { Desc = new string('a', letters), UniId = 1 });
            return (frame.Length, frame[8]);
        }
    }

    public static TheoryData<string, Message?> Strange => new()
    {
        { // compressed by somebody else
            "44000000 db984ca0 c73d63d200000040f91792d2a04c98db83ae436c69656e7454696d655469636bcf08dd58b897c56000ae5365727665721800d0985df680a5556e694964cd0100",
            new HearBeat { ClientTimeTick = Noon, ServerTimeTick = Noon + 10000000, UniId = 256 }
        },
        { // records in a record
            """
            a9000000 ceebf9ef
            c7a263d2000000aaf01592d2eff9ebce84a4436f646500a4446174619192d2a23a63898ba2494403a94576656e741c00f043ce00012cc9a54172674944cd03e9
            a9537461727454696d65cf08dd58b897c56000a84475726174696f6ecd05a0aa436f6d696e67536f6f6e3ca9526577617264456e6478aa4c696d6974456e7465
            72cd02d04d00313031c00700a032c0ab4465736372697042000a0d0080a5556e694964ccca
            """,
            new EventSceneResponse
            {
                Data = [new() { ID = 3, EventCode = 77001, ArgID = 1001, StartTime = Noon, Duration = 1440, ComingSoon = 60, RewardEnd = 120,
                    LimitEnter = 720 }],
                UniId = 202,
            }
        },
        { // another number in the head, an unknown member, another order, a wide number, and something behind the end
            "2b000000 db984ca0 92d294eefe0483a5556e694964cd00c8a35a7a7a9301a16180a4436f6465d30000000000000007ffff",
            new LoginResponse { Code = 7, UniId = 200 }
        },
        { "1a000000 00000000 92ad4c6f67696e526573706f6e736581a4436f646503", new LoginResponse { Code = 3 } }, // a class by its name
        { // a record without an envelope
            "26000000 00000000 92d294eefe0482a4436f646500a855736572496e666f81a74775657374 4964a24737",
            new LoginResponse { UserInfo = new() { GuestId = "G7" } }
        },
        { "1d000000 00000000 93c70262 0706c4087092d294eefe0481c40760a4436f646506", new LoginResponse { Code = 6 } }, // compressed in pieces
        { "16000000 00000000 d863d20000000aa092d294eefe0481a15a05", new LoginResponse() },
        { "12000000 00000000 82a5556e69496409a4436f646501", new Message { UniId = 9 } },
        { "05000000 00000000 c0", null },
    };

    [Theory, MemberData(nameof(Strange))]
    public void What_other_servers_write_differently_can_be_read(string frame, Message? expected) =>
        Assert.Equal(Tell(expected), Tell(Frame.Deserialize(Bytes(frame))));

    [Theory]
    [InlineData(DateTimeKind.Local, "d6ff687642c0")]
    [InlineData(DateTimeKind.Utc, "9201d6ff687642c0")]
    [InlineData(DateTimeKind.Unspecified, "9200d6ff687642c0")]
    public void Noon_in_summer_is_noon_everywhere(DateTimeKind kind, string bytes)
    {
        var noon = new DateTime(2025, 7, 15, 12, 0, 0, kind);
        var options = Frame.Options.WithCompression(MessagePackCompression.None);
        Assert.Equal(Bytes(bytes), MessagePackSerializer.Serialize(noon, options));
        var read = MessagePackSerializer.Deserialize<DateTime>(Bytes(bytes), options);
        Assert.Equal((noon, kind), (read, read.Kind));
    }

    [Theory]
    [InlineData("92d20000002a80", "Cannot find Type Id: 42 registered in PolymorphicTypeMapper")]
    [InlineData("92a44e6f706580", "Cannot find Type Id: Nope registered in PolymorphicTypeMapper")]
    [InlineData("93d294eefe0480c0", "Invalid polymorphic array count")]
    [InlineData("92d2837051a180", "UserInfo is no Message.")]
    [InlineData("92ce94eefe0480", "overflow")] // the number of a class has a sign
    [InlineData("92d294eefe0481a4436f6465c3", "true")] // yes is no number
    [InlineData("c70a63d277359400f00001020304", "decompressed length")] // two gigabytes, it says
    [InlineData("92d294eefe0481a4436f", "")] // cut off
    public void A_damaged_message_is_refused(string body, string reason)
    {
        byte[] bytes = Bytes(body), frame = [.. BitConverter.GetBytes(bytes.Length + 4), 0, 0, 0, 0, .. bytes];
        var fault = Assert.Throws<MessagePackSerializationException>(() => Frame.Deserialize(frame));
        Assert.Contains(reason, fault.GetBaseException().Message, StringComparison.OrdinalIgnoreCase);
    }

    [Theory]
    [InlineData("04000000000000")]
    [InlineData("0300000000000000c0")]
    [InlineData("0600000000000000c0")]
    public void A_frame_with_a_wrong_length_is_refused(string frame) => Assert.Throws<MessagePackSerializationException>(() => Frame.Deserialize(Bytes(frame)));

    private static byte[] Bytes(string hex) => Convert.FromHexString(string.Concat(hex.Where(char.IsLetterOrDigit)));
    private static string Tell(Message? message) => $"{message?.GetType().Name} {JsonSerializer.Serialize<object?>(message)}";
}
