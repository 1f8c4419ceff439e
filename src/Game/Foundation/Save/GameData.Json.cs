/*
 * Converts the save document to JSON and back. Write puts the items under "SIs" and the currencies
 * under "SCs", each as an object with the document's keys, and Serialize turns those bytes into a
 * string. Parse goes the opposite way through ReadItem and ReadCurrency, so a name changed on one
 * side must change on the other, and existing saves still hold the old one. Required members are
 * fetched through Member, which throws if they are missing, while unknown enum names and
 * unreadable times fall back to defaults.
 */
using System.Buffers;
using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Trovano;

public sealed partial class GameData
{
    /// <summary>
    /// The low 62 bits of DateTime.ToBinary hold the ticks, and the two above them the kind of
    /// time.
    /// </summary>
    const long TicksMask = 0x3FFF_FFFF_FFFF_FFFF;

    /// <summary>
    /// The buffer size for the next Write, which starts at 65536 bytes and then follows the size of
    /// the last document.
    /// </summary>
    int expectedLength = 1 << 16;

    /// <summary>The document as JSON. Nobody keeps the bytes, because they are many and seldom needed.</summary>
    public ReadOnlySpan<byte> Write()
    {
        var written = new ArrayBufferWriter<byte>(expectedLength);
        // The relaxed encoder leaves letters such as é as they are, in 2 bytes instead of the 6 of
        // an escape.
        using var json = new Utf8JsonWriter(written, new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
        json.WriteStartObject();
        json.WriteStartObject("SIs"u8);
        foreach (var (key, item) in SyncableItems)
        {
            json.WritePropertyName(key);
            Write(json, item);
        }
        json.WriteEndObject();
        json.WriteStartObject("SCs"u8);
        foreach (var (key, currency) in SyncableCurrencies)
        {
            json.WritePropertyName(key);
            Write(json, currency);
        }
        json.WriteEndObject();
        json.WriteEndObject();
        // The writer holds back its last bytes until it is flushed, so the count and the span
        // below would be too short without this.
        json.Flush();
        // Leaves an eighth of room for growth, so that the buffer seldom has to be enlarged and
        // copied: after 80000 bytes the next one starts with 90000.
        expectedLength = written.WrittenCount + written.WrittenCount / 8;
        return written.WrittenSpan;
    }

    public string Serialize() => Encoding.UTF8.GetString(Write());

    static void Write(Utf8JsonWriter json, SyncableItem item)
    {
        var about = item.Metadata;
        json.WriteStartObject();
        json.WritePropertyName("_vs"u8);
        // This has to come out as a JSON string, even for numbers, because ReadItem calls
        // GetString on it.
        json.WriteLong(item.ValueString);
        json.WriteStartObject("_md"u8);
        // Enums are saved by name, so their members can change order. A renamed member would no
        // longer be recognised in older saves.
        json.WriteString("pT"u8, about.PersistenceType.ToString());
        json.WriteString("dT"u8, about.DataType.ToString());
        json.WriteString("dV"u8, about.DefaultValue);
        WriteTime(json, about.Timestamp);
        json.WriteEndObject();
        json.WriteEndObject();
    }

    // Written as text, because not every JSON reader keeps all 64 bits of a number.
    static void WriteTime(Utf8JsonWriter json, DateTime time)
    {
        // A 64-bit number has at most 20 characters, including the minus sign.
        Span<char> text = stackalloc char[20];
        time.ToBinary().TryFormat(text, out int length, default, CultureInfo.InvariantCulture);
        json.WriteString("tS"u8, text[..length]);
    }

    static void Write(Utf8JsonWriter json, SyncableCurrency currency)
    {
        json.WriteStartObject();
        json.WriteString("cID"u8, currency.CurrencyID);
        json.WriteStartObject("cData"u8);
        foreach (var (device, share) in currency.DeviceCurrencyValues)
        {
            json.WriteStartObject(device);
            // WriteNumber throws for NaN and infinity, so both totals must be finite.
            json.WriteNumber("cdAdd"u8, share.Additions);
            json.WriteNumber("cdSub"u8, share.Subtractions);
            json.WriteEndObject();
        }
        json.WriteEndObject();
        json.WriteEndObject();
    }

    /// <summary>Reads a document. An empty text gives an empty one; a text that is no document throws.</summary>
    public static GameData Parse(string text)
    {
        var data = new GameData();
        if (text.Length == 0) return data;
        // The elements are valid only until the document is disposed, so the readers copy strings
        // and numbers out of them and keep none.
        using var document = JsonDocument.Parse(text);
        var root = document.RootElement;
        foreach (var item in Member(root, "SIs", nameof(GameData)).EnumerateObject())
            data.SyncableItems[item.Name] = ReadItem(item.Name, item.Value);
        foreach (var currency in Member(root, "SCs", nameof(GameData)).EnumerateObject())
            data.SyncableCurrencies[currency.Name] = ReadCurrency(currency.Value);
        return data;
    }

    static SyncableItem ReadItem(string key, JsonElement item)
    {
        var about = Member(item, "_md", nameof(SyncableItem));
        string Text(string name) => Member(about, name, nameof(SyncableItemMetaData)).GetString() ?? "";
        // An unknown name leaves the first member, which is Bool here and Latest below. If the
        // value is then declared with another type, CheckAndFixDataType removes the item.
        Enum.TryParse<DataType>(Text("dT"), out var dataType);
        Enum.TryParse<PersistenceType>(Text("pT"), out var persistenceType);
        string value = Member(item, "_vs", nameof(SyncableItem)).GetString() ?? "";
        // MergePolicy has the last word on the persistence type, so for certain keys the saved one
        // is ignored.
        return new(value, new(dataType, MergePolicy.Of(key, persistenceType), Text("dV"), ReadTime(Text("tS"))));
    }

    // An unreadable time counts as older than all others.
    static DateTime ReadTime(string text)
    {
        // A text that is no number leaves 0 here, which becomes DateTime.MinValue below.
        long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long binary);
        long ticks = binary & TicksMask;
        if (ticks >= DateTime.MaxValue.Ticks) return DateTime.MinValue;
        // If masking changed nothing, no kind was stored and the time stays unspecified. Otherwise
        // it becomes UTC, which also suits a local time, because ToBinary stores that with its UTC
        // ticks.
        return new(ticks, ticks == binary ? DateTimeKind.Unspecified : DateTimeKind.Utc);
    }

    static SyncableCurrency ReadCurrency(JsonElement currency)
    {
        // Only the newer form has "cID", so its absence selects the older reader.
        if (!currency.TryGetProperty("cID", out var id)) return ReadOlderCurrency(currency);
        var read = new SyncableCurrency(id.GetString() ?? "");
        foreach (var device in Member(currency, "cData", nameof(SyncableCurrency)).EnumerateObject())
            read.DeviceCurrencyValues[device.Name] = new(
                Member(device.Value, "cdAdd", nameof(CurrencyValue)).GetDouble(),
                Member(device.Value, "cdSub", nameof(CurrencyValue)).GetDouble());
        return read;
    }

    /// <summary>The first versions saved additions and subtractions in two lists, with dates that are not needed.</summary>
    static SyncableCurrency ReadOlderCurrency(JsonElement currency)
    {
        var read = new SyncableCurrency(Member(currency, "c", nameof(SyncableCurrency)).GetString() ?? "");
        foreach (var device in Member(currency, "a", nameof(SyncableCurrency)).EnumerateObject())
            read.DeviceCurrencyValues[device.Name] = new(Amount(device.Value), 0);
        foreach (var device in Member(currency, "s", nameof(SyncableCurrency)).EnumerateObject())
        {
            read.DeviceCurrencyValues.TryGetValue(device.Name, out var share);
            // Keeps the additions from the first list and puts the subtractions beside them, with
            // their sign as saved. With 50 in "a" and -20 in "s" a device gets (50, -20), together
            // 30; one that is only in "s" starts from 0 additions.
            read.DeviceCurrencyValues[device.Name] = new(share?.Additions ?? 0, Amount(device.Value));
        }
        return read;

        static double Amount(JsonElement entry) => entry.TryGetProperty("v", out var amount) ? amount.GetDouble() : 0;
    }

    /// <summary>
    /// TryGetProperty itself throws an InvalidOperationException on anything but an object.
    /// Checking the kind first gives a wrong shape the same FormatException as a missing member.
    /// </summary>
    static JsonElement Member(JsonElement of, string name, string type) =>
        of.ValueKind == JsonValueKind.Object && of.TryGetProperty(name, out var member)
            ? member
            : throw new FormatException($"JSONObject missing fields, cannot deserialize to {type}");
}
