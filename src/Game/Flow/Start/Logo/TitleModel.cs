namespace Trovano;

/// <summary>The 3D model of a word: solid letters side by side on a wide arc.</summary>
static class TitleModel
{
    const float Depth = 0.3f, ArcRadius = 70, Closer = 0.2f;

    /// <summary>The height of an em in the model. In smaller letters corners that lie close together would be merged.</summary>
    const float Size = 10;

    const float CapHeight = 0.72f * Size;

    static readonly Vector3 above = new(1, 1.08f, 1.5f), below = new(1, 0.8f, 0.6f);

    public static GameObject Build(string word, string language) => new GameObject("title").And<MeshRenderer>(r =>
        (r.Mesh, r.Skin) = (ModelStore.Get("title-" + language, word, () => Carve(word, language)).Mesh, Skin.Of("title", "#ffd34a", "#fff3b8", "#b8471c")));

    static Model Carve(string word, string language)
    {
        // All letters are made first, because their widths say where the middle of the word is.
        var letters = new (MeshBuilder Clay, float Width)[word.Length];
        for (int i = 0; i < word.Length; i++)
        {
            var clay = new MeshBuilder { Softness = 0.6f, Grain = 0 };
            using (clay.At(Matrix4x4.CreateScale(Size))) letters[i] = (clay, SolidLetters.Add(clay, word[i], language, Depth) * Size - Closer);
        }
        var title = new MeshBuilder();
        float at = -letters.Sum(static letter => letter.Width) / 2;
        foreach (var (clay, width) in letters)
        {
            Gild(clay);
            float angle = (at + width / 2) / ArcRadius;
            var (aside, up) = MathF.SinCos(angle);
            var middle = Matrix4x4.CreateTranslation(width / 2, 0, 0);
            title.Append(clay, middle * Matrix4x4.CreateRotationZ(angle) * Matrix4x4.CreateTranslation(-aside * ArcRadius, (up - 1) * ArcRadius, 0));
            at += width;
        }
        return new(title.Build("title-" + language));
    }

    /// <summary>Colours the faces of the letters from light gold above to dark gold below.</summary>
    static void Gild(MeshBuilder letter)
    {
        foreach (ref var corner in letter.Corners)
            if (corner.Slot == SolidLetters.Face) corner.Shade *= Vector3.Lerp(below, above, Math.Clamp(corner.Position.Y / CapHeight, 0, 1));
    }
}
