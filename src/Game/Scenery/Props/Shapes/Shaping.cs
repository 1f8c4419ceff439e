namespace Trovano;

/// <summary>The shape that is to be added: its colours, and the numbers that were drawn for this copy.</summary>
sealed class Shaping(MeshBuilder builder, Dice dice, PropRow row, int[] slots)
{
    readonly float[] numbers = [.. row.Numbers.Select(n => n.Draw(dice))];

    public MeshBuilder Builder => builder;
    public Dice Dice => dice;
    public bool Far => builder.Far;
    public int Count => numbers.Length;

    public float this[int index, float otherwise = 1] => index < numbers.Length ? numbers[index] : otherwise;

    /// <summary>The place that three of the numbers give, from this one on.</summary>
    public Vector3 Place(int first) => new(this[first, 0], this[first + 1, 0], this[first + 2, 0]);

    /// <summary>Width, height and depth. Numbers that are missing are the same as the width.</summary>
    public Vector3 Size => new(this[0], this[1, this[0]], this[2, this[0]]);

    /// <summary>The colours of the row in their order. If there are too few, the last one is used again.</summary>
    public int Colour(int index = 0) => slots[Math.Min(index, slots.Length - 1)];
    public int ColourCount => slots.Length;

    public float Option(string name, float otherwise) => row[name] is [var amount, ..] ? amount.Draw(dice) : otherwise;

    /// <summary>A random factor that differs from 1 by this share at most.</summary>
    public float About(float share) => dice.Range(1 - share, 1 + share);

    /// <summary>Sets how soft, how uneven and how movable in the wind everything is that follows, until the result is disposed.</summary>
    public Finished Finish(float softness, float grain, float sway = 0)
    {
        var before = new Finished(builder, builder.Softness, builder.Grain);
        (builder.Softness, builder.Grain) = (softness, grain);
        if (sway > 0) builder.Binding = _ => JointShare.Sway(sway);
        return before;
    }

    public readonly struct Finished(MeshBuilder builder, float softness, float grain) : IDisposable
    {
        public void Dispose()
        {
            (builder.Softness, builder.Grain) = (softness, grain);
            builder.Binding = _ => Joint.Root;
        }
    }
}

/// <summary>Adds a shape to its builder.</summary>
delegate void ShapeWord(Shaping shape);
