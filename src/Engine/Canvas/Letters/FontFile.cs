using System.Buffers.Binary;
using System.Text;

namespace Engine;

/// <summary>A TrueType file: which letters it has, how wide they are, and their outlines. Lengths are in ems.</summary>
sealed class FontFile
{
    readonly byte[] data;
    readonly Dictionary<string, int> tables = [];
    readonly Dictionary<int, int> glyphs;
    readonly Dictionary<uint, short> kerning;
    readonly int unitsPerEm, widths, widthCount;

    public FontFile(string path)
    {
        Name = Path.GetFileNameWithoutExtension(path);
        data = File.ReadAllBytes(path);
        for (int i = 0, count = UShort(4); i < count; i++) tables[Encoding.ASCII.GetString(data, 12 + i * 16, 4)] = Int(12 + i * 16 + 8);
        unitsPerEm = UShort(Table("head") + 18);
        (widths, widthCount) = (Table("hmtx"), UShort(Table("hhea") + 34));
        glyphs = FontLetters.Read(this, Table("cmap"));
        kerning = tables.TryGetValue("GPOS", out int pairs) ? FontKerning.Read(this, pairs, glyphs) : [];
        CapHeight = tables.TryGetValue("OS/2", out int about) && UShort(about) >= 2 && Short(about + 88) > 0 ? Short(about + 88) / (float)unitsPerEm : 0.7f;
    }

    public string Name { get; }

    /// <summary>The height of capital letters. Labels are centred by it.</summary>
    public float CapHeight { get; }

    public bool Has(int letter) => glyphs.ContainsKey(letter);

    public float Width(int letter) => UShort(widths + 4 * Math.Min(glyphs.GetValueOrDefault(letter), widthCount - 1)) / (float)unitsPerEm;

    /// <summary>How much is added to the distance between two letters. Negative moves them closer together.</summary>
    public float Kerning(int first, int second) =>
        kerning.Count > 0 && glyphs.TryGetValue(first, out int a) && glyphs.TryGetValue(second, out int b)
            ? kerning.GetValueOrDefault((uint)a << 16 | (uint)b) / (float)unitsPerEm
            : 0;

    /// <summary>The outline of a letter as closed lines. Curves are divided into straight pieces.</summary>
    public List<Vector2[]> Outline(int letter) => FontOutline.Read(this, glyphs.GetValueOrDefault(letter), 1f / unitsPerEm);

    internal int Table(string name) => tables[name];
    internal int UShort(int at) => BinaryPrimitives.ReadUInt16BigEndian(data.AsSpan(at));
    internal short Short(int at) => BinaryPrimitives.ReadInt16BigEndian(data.AsSpan(at));
    internal int Int(int at) => BinaryPrimitives.ReadInt32BigEndian(data.AsSpan(at));
    internal byte Byte(int at) => data[at];
    internal string Tag(int at) => Encoding.ASCII.GetString(data, at, 4);
}
