/*
 * Cooks a recipe into a Take: Lay goes through the layers, Repeat places each repetition in time,
 * pitch and volume, and Play generates it and mixes it into the shared tape. A "use" layer calls
 * Cook again for another recipe, so recipes must not use each other in a circle. Finish works on
 * the tape only after all layers are laid. Seconds follows the same timing without making samples,
 * so a change to the timing in Repeat or Moment belongs there too.
 */
using System.Buffers;

namespace Engine.Sound;

/// <summary>Makes sounds from their recipes.</summary>
static class Kitchen
{
    /// <summary>How much the speed of a sound varies, so that no animal calls twice in the same way.</summary>
    const float Unsteady = .06f;

    public static Take Cook(RecipeBook book, string name, int take = 0, float note = 440, float held = float.PositiveInfinity)
    {
        var recipe = book.Get(name);
        // A room gives each side a sound of its own, so it needs a stereo tape even if the recipe
        // does not ask for one.
        var tape = new Tape(recipe.Heading.Has("stereo") || recipe.Heading.Has("room"));
        Lay(book, recipe, tape, take, note, held);
        Finish.Apply(recipe, tape);
        return new Take(tape.Left, tape.Right);
    }

    static void Lay(RecipeBook book, Recipe recipe, Tape tape, int take, float note, float held)
    {
        var chance = new Chance(recipe.Name, take);
        // Drawn once for the whole take, so that the layers stay in tune with each other. The
        // speed below is drawn for each layer.
        float vary = recipe.Heading.Number("vary", 0), pitch = Signal.Ratio(vary * chance.Around());
        foreach (var layer in recipe.Layers)
        {
            float speed = Pace(book, recipe) * (vary > 0 ? 1 + Unsteady * chance.Around() : 1);
            Repeat(book, layer, tape, chance.Child(), new Occasion(note, pitch, speed, book.MoodOf(recipe), held, false));
        }
    }

    static float Pace(RecipeBook book, Recipe recipe) =>
        recipe.Heading.Number("speed", 1) * (book.MoodOf(recipe)?.Number("speed", 1) ?? 1);

    static void Repeat(RecipeBook book, Entry layer, Tape tape, Chance chance, Occasion occasion)
    {
        // "whole" holds what applies to the entire series, while "one" has its own chance, so gain
        // and pan can differ with each repetition.
        var whole = new Settings(layer, chance, occasion);
        int times = (int)whole.Number("rep", 1);
        for (int i = 0; i < times; i++)
        {
            var one = new Settings(layer, chance.Child(), occasion);
            // Spreads the fall evenly: -12 over 4 repetitions gives 0, -4, -8 and -12. The Max
            // avoids dividing by zero when there is only one.
            float gain = one.Number("gain", 0) + whole.Number("fall", 0) * i / Math.Max(1, times - 1);
            if (times > 1) gain += whole.Number("gjit", 3) * .5f * chance.Around();
            float pitch = occasion.Pitch * Signal.Ratio(whole.Number("step", 0) * i + whole.Number("pjit", 0) * chance.Around());
            float at = Moment(whole, i, chance) / occasion.Speed;
            float pan = one.Number("pan", 0) + whole.Number("spread", 0) * chance.Around();
            if (layer.Name == "use")
            {
                // Only the pitch is handed on, as a changed note. The other recipe brings its own
                // speed, mood and finish.
                var other = Cook(book, one.Text("sound", ""), (int)(chance.Next() * 1000), occasion.Note * pitch);
                tape.Lay(other.Samples(), other.Stereo ? other.Samples(right: true) : default, at, Signal.Gain(gain), pan);
            }
            else Play(new Settings(layer, one.Chance, occasion with { Pitch = pitch }), tape, at, Signal.Gain(gain), pan);
        }
    }

    /// <summary>When a repetition of a layer begins: at regular intervals, or at random within a stretch of time.</summary>
    static float Moment(Settings s, int time, Chance chance)
    {
        // With over=2 and crowd=2 a draw of .5 lands .5 seconds after "at", since a crowd above 1
        // gathers repetitions near the beginning.
        float at = s.Number("at", 0), over = s.Number("over", 0), every = s.Number("every", .1f);
        return over > 0
            ? at + over * MathF.Pow(chance.Next(), s.Number("crowd", 1))
            : at + every * (time + s.Number("jit", 0) * chance.Around());
    }

    static void Play(Settings s, Tape tape, float at, float gain, float pan)
    {
        var generator = Vocabulary.Generators[s.Layer.Name];
        int length = (int)(generator.Seconds(s) * Signal.Rate);
        float[] rented = ArrayPool<float>.Shared.Rent(length);
        var samples = rented.AsSpan(0, length);
        // A rented array can be longer than asked for and still hold old samples, hence the slice
        // and the clearing.
        samples.Clear();
        generator.Play(s, samples);
        Shaping.Apply(s, samples);
        tape.Lay(samples, default, at, gain, pan);
        // Only after Lay has mixed the samples in, because the next renter may overwrite them.
        ArrayPool<float>.Shared.Return(rented);
    }

    /// <summary>The longest time that a sound can last, found without making it. The game uses it to know when a sound is over.</summary>
    public static float Seconds(RecipeBook book, string name)
    {
        var recipe = book.Get(name);
        // The lowest speed gives the longest sound, so the variation is taken at its slow end.
        float longest = 0, slowest = Pace(book, recipe) * (recipe.Heading.Has("vary") ? 1 - Unsteady : 1);
        foreach (var layer in recipe.Layers)
        {
            var s = new Settings(layer, new Chance(0), new Occasion(440, 1, slowest, book.MoodOf(recipe), float.PositiveInfinity, Longest: true));
            // The latest start after "at": with every=.1, rep=4 and jit=.5 it is .1 * 3.5 = .35
            // seconds.
            float last = s.Number("over", 0) > 0 ? s.Number("over", 0) : s.Number("every", .1f) * ((int)s.Number("rep", 1) - 1 + s.Number("jit", 0));
            float one = layer.Name == "use" ? Seconds(book, s.Text("sound", "")) : Vocabulary.Generators[layer.Name].Seconds(s);
            // Only the start is divided by the speed here; the generator already received it
            // through the occasion.
            longest = MathF.Max(longest, (s.Number("at", 0) + last) / slowest + one);
        }
        return longest + Finish.Tail(recipe);
    }
}
