namespace Engine;

/// <summary>Writes single bits into the file.</summary>
sealed class JpegBits(Stream file)
{
    uint waiting;
    int count;

    public void Write(JpegCodes codes, int symbol) => Write(codes.Code[symbol], codes.Length[symbol]);

    public void Write(int bits, int length)
    {
        waiting = waiting << length | (uint)bits & ((1u << length) - 1);
        for (count += length; count >= 8; count -= 8)
        {
            byte full = (byte)(waiting >> (count - 8));
            file.WriteByte(full);
            // In this format 0xFF begins a new block unless a zero follows it.
            if (full == 0xFF) file.WriteByte(0);
        }
    }

    public void Finish() => Write(0x7F, 7);
}
