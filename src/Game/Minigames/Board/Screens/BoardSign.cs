/*
 * Paints a small four-by-four grid on each draw and gilds the cells that Kind asks for, with row
 * and column taken from the running cell number.
 */
namespace Trovano;

/// <summary>A tiny board that shows what a prize is for: a line, a diagonal, or all sixteen cells.</summary>
sealed class BoardSign : Graphic
{
    static readonly Colour empty = Colour.Hex("e6d3ee");

    public ChessboardRewardType Kind;

    protected override void Draw(Pen pen)
    {
        float step = pen.Box.Width / ChessboardMissionCtr.Side;
        for (int cell = 0; cell < ChessboardMissionCtr.Cells; cell++)
        {
            var (row, column) = Math.DivRem(cell, ChessboardMissionCtr.Side);
            // Both round prizes and the straight line fall to the last case, which gilds cells 8
            // to 11. The diagonal gilds cells 0, 5, 10 and 15.
            bool counts = Kind switch
            {
                ChessboardRewardType.FullScreen_Reward => true,
                ChessboardRewardType.DiagonalLine_Reward => row == column,
                _ => row == 2,
            };
            var square = new Rectangle(pen.Box.X + column * step, pen.Box.Y + row * step, step, step).Shrunk(1.5f);
            pen.Fill(square, 4, counts ? Hue.Gold.Top : empty, counts ? Hue.Gold.Bottom : empty, counts ? Hue.Gold.Ink : default, counts ? 1.5f : 0);
        }
    }
}
