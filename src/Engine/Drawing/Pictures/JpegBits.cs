namespace Engine;

/// <summary>Writes single bits into a file.</summary>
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
            // 0xFF begins a block of the file unless a zero follows.
            if (full == 0xFF) file.WriteByte(0);
        }
    }

    public void Finish() => Write(0x7F, 7);
}
