/*
 * Holds the constant tables for writing a JPEG and fits two of them to a chosen quality. Steps
 * takes a step table, stored row by row, and returns it scaled and reordered through ZigZag. The
 * code tables are parsed from hex once, when the class is initialized, and do not depend on the
 * quality.
 */
namespace Engine;

/// <summary>The tables that the file format recommends. They were found by experiments with many viewers.</summary>
static class JpegTables
{
    /// <summary>The order of the waves in the file, from the broadest to the finest.</summary>
    public static readonly byte[] ZigZag =
    [
        0, 1, 8, 16, 9, 2, 3, 10, 17, 24, 32, 25, 18, 11, 4, 5,
        12, 19, 26, 33, 40, 48, 41, 34, 27, 20, 13, 6, 7, 14, 21, 28,
        35, 42, 49, 56, 57, 50, 43, 36, 29, 22, 15, 23, 30, 37, 44, 51,
        58, 59, 52, 45, 38, 31, 39, 46, 53, 60, 61, 54, 47, 55, 62, 63,
    ];

    public static readonly byte[] LightSteps =
    [
        16, 11, 10, 16, 24, 40, 51, 61, 12, 12, 14, 19, 26, 58, 60, 55,
        14, 13, 16, 24, 40, 57, 69, 56, 14, 17, 22, 29, 51, 87, 80, 62,
        18, 22, 37, 56, 68, 109, 103, 77, 24, 35, 55, 64, 81, 104, 113, 92,
        49, 64, 78, 87, 103, 121, 120, 101, 72, 92, 95, 98, 112, 100, 103, 99,
    ];

    public static readonly byte[] ColourSteps =
    [
        17, 18, 24, 47, 99, 99, 99, 99, 18, 21, 26, 66, 99, 99, 99, 99,
        24, 26, 56, 99, 99, 99, 99, 99, 47, 66, 99, 99, 99, 99, 99, 99,
        99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99,
        99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99,
    ];

    /// <summary>
    /// The first string counts the codes of each length from 1 to 16 bits, the second lists their
    /// symbols, shortest code first. The counts must add up to the number of symbols, here 1 + 5 +
    /// 6 = 12.
    /// </summary>
    public static readonly JpegCodes LightLevels = Codes("00010501010101010100000000000000", "000102030405060708090A0B");
    public static readonly JpegCodes ColourLevels = Codes("00030101010101010101010000000000", "000102030405060708090A0B");

    /// <summary>
    /// A symbol's high four bits count the zeros before a value, its low four bits give the value's
    /// length in bits.
    /// </summary>
    public static readonly JpegCodes LightWaves = Codes(
        "0002010303020403050504040000017D",
        "01020300041105122131410613516107227114328191A1082342B1C11552D1F02433627282090A161718191A25262728292A34353637"
            + "38393A434445464748494A535455565758595A636465666768696A737475767778797A838485868788898A92939495969798999AA2A3"
            + "A4A5A6A7A8A9AAB2B3B4B5B6B7B8B9BAC2C3C4C5C6C7C8C9CAD2D3D4D5D6D7D8D9DAE1E2E3E4E5E6E7E8E9EAF1F2F3F4F5F6F7F8F9FA");

    public static readonly JpegCodes ColourWaves = Codes(
        "00020102040403040705040400010277",
        "000102031104052131061241510761711322328108144291A1B1C109233352F0156272D10A162434E125F11718191A262728292A3536"
            + "3738393A434445464748494A535455565758595A636465666768696A737475767778797A82838485868788898A92939495969798999A"
            + "A2A3A4A5A6A7A8A9AAB2B3B4B5B6B7B8B9BAC2C3C4C5C6C7C8C9CAD2D3D4D5D6D7D8D9DAE2E3E4E5E6E7E8E9EAF2F3F4F5F6F7F8F9FA");

    static JpegCodes Codes(string counts, string symbols) => new(Convert.FromHexString(counts), Convert.FromHexString(symbols));

    /// <summary>The steps by which waves are rounded, in the order of the file. Higher quality has finer steps.</summary>
    public static byte[] Steps(byte[] proposed, int quality)
    {
        // The lower limit also keeps the next line from dividing by zero.
        quality = Math.Clamp(quality, 1, 100);
        // Quality 50 gives 100 percent, the table as it stands; 25 gives 200 and 75 gives 50.
        int percent = quality < 50 ? 5000 / quality : 200 - quality * 2;
        // Adding 50 rounds to the nearest: 16 at 50 percent becomes 850 / 100 = 8. Quality 100
        // gives 0 percent, so the lower limit turns each step into 1.
        return [.. ZigZag.Select(place => (byte)Math.Clamp((proposed[place] * percent + 50) / 100, 1, 255))];
    }
}
