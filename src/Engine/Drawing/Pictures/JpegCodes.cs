namespace Engine;

/// <summary>Gives frequent symbols short codes. The file lists how many codes there are of each length, and then their symbols.</summary>
sealed class JpegCodes
{
    public byte[] Text { get; }
    public int[] Code { get; } = new int[256];
    public int[] Length { get; } = new int[256];

    public JpegCodes(ReadOnlySpan<byte> counts, ReadOnlySpan<byte> symbols)
    {
        Text = [.. counts, .. symbols];
        int code = 0, next = 0;
        for (int length = 1; length <= 16; length++, code <<= 1)
            for (int i = 0; i < counts[length - 1]; i++, next++)
                (Code[symbols[next]], Length[symbols[next]]) = (code++, length);
    }
}
