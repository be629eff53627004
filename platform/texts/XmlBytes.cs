using System.Text;
using System.Xml;

namespace Lantern.Platform;

/// <summary>Reads an XML document in the encoding that it declares.</summary>
public static class XmlBytes
{
    /// <summary>Besides the encodings of the standard, those in which editors on Windows write.</summary>
    static XmlBytes() => Encoding.RegisterProvider(CodePagesEncodingProvider.Instance);

    /// <summary>A mark of the byte order counts more than words.</summary>
    /// <param name="told">What a server says of the encoding counts more than the document.</param>
    public static string Decode(byte[] bytes, string? told = null)
    {
        using var reader = new StreamReader(new MemoryStream(bytes), Find(told) ?? Declared(bytes) ?? Encoding.UTF8);
        return reader.ReadToEnd();
    }

    static Encoding? Find(string? name)
    {
        try
        {
            return name == null ? null : Encoding.GetEncoding(name.Trim('"'));
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    /// <summary>None where the declaration can't be true.</summary>
    static Encoding? Declared(byte[] bytes)
    {
        try
        {
            using var reader = new XmlTextReader(new MemoryStream(bytes)) { DtdProcessing = DtdProcessing.Prohibit };
            reader.Read();
            return reader.Encoding;
        }
        catch (XmlException)
        {
            return null;
        }
    }
}
