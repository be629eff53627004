using System.Buffers;
using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lantern;

/// <summary>How records are written: JSON without a blank, members in their order, numbers in plain decimals.</summary>
static class SaveJson
{
    /// <summary>What somebody leaves behind who has written into the record by hand.</summary>
    static readonly JsonDocumentOptions lenient = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };
    static readonly JsonWriterOptions plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Write(Action<Utf8JsonWriter> members)
    {
        var text = new ArrayBufferWriter<byte>();
        using var writer = new Utf8JsonWriter(text, plain);
        writer.WriteStartObject();
        members(writer);
        writer.WriteEndObject();
        writer.Flush();
        return Encoding.UTF8.GetString(text.WrittenSpan);
    }

    /// <summary>Pairs of a key and its value.</summary>
    public static void WriteEntries(this Utf8JsonWriter writer, string name, IEnumerable<(string Key, object Value)> entries)
    {
        writer.WriteStartArray(name);
        foreach (var (key, value) in entries)
        {
            writer.WriteStartArray();
            writer.WriteStringValue(key);
            writer.WriteValue(value);
            writer.WriteEndArray();
        }
        writer.WriteEndArray();
    }

    /// <summary>The same record without what can't be read of it.</summary>
    public static string Mend(string text)
    {
        using var document = JsonDocument.Parse(text, lenient);
        return Write(writer =>
        {
            foreach (var member in document.RootElement.EnumerateObject())
            {
                if (member.Value.ValueKind == JsonValueKind.Array)
                    WriteSound(writer, member.Name, member.Value);
                else if (IsPlain(member.Value))
                    member.WriteTo(writer);
            }
        });
    }

    public static T Read<T>(string text, Func<JsonElement, T> read)
    {
        using var document = JsonDocument.Parse(text);
        return read(document.RootElement);
    }

    /// <summary>None unless it is there, and a text with something in it.</summary>
    public static string? TextOf(this JsonElement record, string member) =>
        record.TryGetProperty(member, out var value) && value.ValueKind == JsonValueKind.String && value.GetString() is { Length: > 0 } text ? text : null;

    /// <summary>Fails when the member is there but of another kind, or is missing though required.</summary>
    public static void Expect(this JsonElement record, string member, JsonValueKind kind, bool required = false)
    {
        if (record.TryGetProperty(member, out var value) ? value.ValueKind != kind : required)
            throw new FormatException($"\"{member}\" is missing or of the wrong type");
    }

    /// <summary>None when the record has no such list.</summary>
    public static T[]? ListOf<T>(this JsonElement record, string member, Func<JsonElement, T> read) =>
        record.TryGetProperty(member, out var value) && value.ValueKind == JsonValueKind.Array ? [.. value.EnumerateArray().Select(read)] : null;

    /// <summary>Fails on anything else.</summary>
    public static string Text(JsonElement value) => value.GetString() ?? throw new FormatException("A text is missing");

    /// <summary>A key, with a truth value, a number or a text.</summary>
    public static (string Key, object Value) ReadEntry(JsonElement entry)
    {
        var value = entry[1];
        return (
            Text(entry[0]),
            value.ValueKind switch
            {
                JsonValueKind.True or JsonValueKind.False => value.GetBoolean(),
                JsonValueKind.Number => value.GetDouble(),
                JsonValueKind.String => value.GetString()!,
                _ => throw new FormatException($"{entry} has no value"),
            }
        );
    }

    /// <summary>Lists of texts, and of pairs that begin with one, are all that records have.</summary>
    static void WriteSound(Utf8JsonWriter writer, string name, JsonElement list)
    {
        writer.WriteStartArray(name);
        foreach (var entry in list.EnumerateArray().Where(entry => entry.ValueKind == JsonValueKind.String || IsPair(entry)))
            entry.WriteTo(writer);
        writer.WriteEndArray();
    }

    static bool IsPair(JsonElement entry) =>
        entry.ValueKind == JsonValueKind.Array
        && entry.GetArrayLength() > 1
        && entry[0].ValueKind == JsonValueKind.String
        && entry.EnumerateArray().All(IsPlain);

    static bool IsPlain(JsonElement value) => value.ValueKind is JsonValueKind.String or JsonValueKind.Number or JsonValueKind.True or JsonValueKind.False;

    static void WriteValue(this Utf8JsonWriter writer, object value)
    {
        switch (value)
        {
            case bool truth:
                writer.WriteBooleanValue(truth);
                break;
            case int whole:
                writer.WriteNumberValue(whole);
                break;
            case double number:
                writer.WriteRawValue(Plain(number));
                break;
            case string text:
                writer.WriteStringValue(text);
                break;
        }
    }

    /// <summary>What has no decimals, such as the result of a division by nothing, counts as nothing.</summary>
    static string Plain(double number)
    {
        var text = number.ToString(CultureInfo.InvariantCulture);
        if (!double.IsFinite(number))
            return "0";
        return text.Contains('E') && Math.Abs(number) < 1e28
            ? decimal.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture).ToString(CultureInfo.InvariantCulture)
            : text;
    }
}
