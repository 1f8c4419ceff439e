/*
 * Lays the frames of one turn side by side as small wheels. Strip builds a real wheel out of view,
 * gives it the shares of the ordinary prizes and adds a FilmStrip. That starts the turn and, every
 * few frames, adds a still copy of the face in the next cell.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>One turn as a film strip, from start to end. It shows whether the wheel ever seems to stand still or run backwards.</summary>
sealed class WheelStripScenes : Scenes
{
    const float TurnSeconds = 5.2f, Width = 720, Across = 600;

    [Scene] void At30Pictures() => Strip(30, columns: 10);
    [Scene] void At60Pictures() => Strip(60, columns: 14);

    void Strip(int pictures, int columns)
    {
        float[] weights =
            [.. LuckyDrawData.Load(LuckyDrawRow.Table).Where(static row => row.openType == OpenType.all).Select(static row => (float)row.buffProbability)];
        // Upward is positive here, so 2000 lifts the turning wheel out of the picture.
        var wheel = LuckyWheel.Build().At(TopLeft, 0, 2000);
        wheel.Find("Face")!.Get<WheelFace>()!.Shares = [.. weights.Select(weight => weight / weights.Sum())];
        // This counts on 60 frames a second: 30 pictures copy every 2nd frame, 60 copy each one.
        Show(wheel).Parent!.Add<FilmStrip>(film => (film.Wheel, film.FramesEach, film.Columns) = (wheel, 60 / pictures, columns));
        (Size, Seconds) = ((1440, 2560), TurnSeconds);
    }

    /// <summary>Draws a small copy of the wheel beside the last one.</summary>
    sealed class FilmStrip : Component
    {
        public GameObject Wheel = null!;
        public int FramesEach, Columns;
        int frame;

        public override void OnStart() => Wheel.Get<WheelTurn>()!.Begin(2, Wheel.Find("Hub")!);

        public override void OnAfterUpdate()
        {
            // The first frame is copied too. With FramesEach 2 and 10 columns, frame 46 gives
            // place 23: column 3, row 2.
            if (frame++ % FramesEach != 0) return;
            int place = (frame - 1) / FramesEach;
            float cell = Width / Columns;
            var face = Wheel.Find("Face")!.Get<WheelFace>()!;
            // The copy has no WheelTurn, so its angle stays. The 40 added to its width below
            // leaves a margin in the cell.
            var copy = Kit.Box("Wheel").At(Centre, 0, 0, Across, Across).And<WheelFace>(f => (f.Shares, f.Won, f.Blur) = (face.Shares, face.Won, face.Blur));
            (copy.LocalEuler, copy.LocalScale) = (face.Object.LocalEuler, new(cell / (Across + 40)));
            Object.Add(Kit.Box("Picture").At(TopLeft, place % Columns * cell, -(place / Columns) * cell, cell, cell).With(copy));
        }
    }
}
