namespace Trovano;

/// <summary>
/// The animals on the podium of a <see cref="Film"/>: one in front, and the others smaller behind it. They leap onto it out of the light. Set the
/// film's size to <see cref="Metres"/>, and don't let the film turn them.
/// </summary>
public sealed class PodiumCast : Component
{
    public const float Metres = 1;

    const float ChangeSeconds = 0.3f, LeapSeconds = 0.55f, Apart = 0.18f, LeapHeight = 0.22f, Width = 1.14f;

    /// <summary>The light from which they leap, above the podium.</summary>
    static readonly Vector3 light = new(0, 0.62f, 0.2f);

    static readonly (Vector3 At, float Size)[] places = [(default, 1), (new(0.31f, 0, 0.3f), 0.46f), (new(-0.31f, 0, 0.3f), 0.46f), (new(0, 0, 0.42f), 0.4f)];

    /// <summary>The places of two guests. The one in front stands a little to the side, because its wings or horns would hide the other's face.</summary>
    static readonly (Vector3 At, float Size)[] frontAndBack = [(new(-0.12f, 0, -0.04f), 0.92f), (new(0.34f, 0, 0.22f), 0.48f)];

    /// <summary>The places of two equal animals, and of something in front of them.</summary>
    static readonly (Vector3 At, float Size)[] sideBySide = [(new(-0.22f, 0, 0.1f), 0.56f), (new(0.24f, 0, 0.1f), 0.56f), (new(0, 0, -0.26f), 0.3f)];

    /// <summary>The place of somebody who celebrates with a guest. He stands beside the guest, so that his new hat is in full view.</summary>
    static readonly (Vector3 At, float Size) friend = (new(0.3f, 0, -0.44f), 0.46f);

    readonly List<GameObject> stars = [];
    int friends;
    bool isPair;
    int front;

    /// <summary>True while the animals change places.</summary>
    public bool IsChanging { get; private set; }

    public static GameObject Of(params IEnumerable<GameObject> models)
    {
        var cast = new GameObject("cast").Add<PodiumCast>();
        foreach (var model in models) cast.stars.Add(cast.Object.Add(new GameObject("star") { LocalScale = default }.With(Fitted(model))));
        return cast.Object;
    }

    public static GameObject Of(IEnumerable<GameObject> guests, GameObject[] friends)
    {
        var cast = Of([.. guests, .. friends]);
        cast.Get<PodiumCast>()!.friends = friends.Length;
        return cast;
    }

    public static GameObject Pair(GameObject one, GameObject other, GameObject between)
    {
        var cast = Of(one, other, between);
        cast.Get<PodiumCast>()!.isPair = true;
        return cast;
    }

    /// <summary>Scales a model so that all species take the same room, puts it on its feet and turns it to the player.</summary>
    static GameObject Fitted(GameObject model)
    {
        const float riderHeight = 2.9f, turned = 212, riderTurned = 190;
        var mesh = model.Get<MeshRenderer>()?.Mesh;
        model.LocalEuler = new(0, mesh is null ? riderTurned : turned, 0);
        var seen = (mesh?.Bounds ?? new Bounds(new(-1, 0, -0.5f), new(1, riderHeight, 0.5f))).Through(Matrix4x4.CreateFromQuaternion(model.LocalRotation));
        float size = MathF.Min(1 / seen.Size.Y, Width / seen.Size.X);
        (model.LocalScale, model.LocalPosition) = (new(size), new Vector3(-seen.Centre.X, -seen.Min.Y, -seen.Centre.Z) * size);
        return model;
    }

    public override void OnStart()
    {
        for (int i = 0; i < stars.Count; i++) Run(LeapIn(stars[i], PlaceOf(i), i * Apart));
    }

    (Vector3 At, float Size) PlaceOf(int star)
    {
        int guests = stars.Count - friends;
        if (isPair) return sideBySide[star];
        if (star >= guests) return friend;
        int place = (star - front + guests) % guests;
        return stars.Count == 2 && friends == 0 ? frontAndBack[place] : places[Math.Min(place, places.Length - 1)];
    }

    Steps LeapIn(GameObject star, (Vector3 At, float Size) place, float after)
    {
        yield return RealSeconds(after);
        for (float time = 0; time < LeapSeconds; time += Time.RealStep)
        {
            float part = time / LeapSeconds;
            star.LocalPosition = Vector3.Lerp(light, place.At, part) + new Vector3(0, MathF.Sin(part * MathF.PI) * LeapHeight, 0);
            star.LocalScale = new(place.Size * part);
            yield return NextFrame;
        }
        (star.LocalPosition, star.LocalScale) = (place.At, new(place.Size));
        ShowOff(star);
    }

    static void ShowOff(GameObject star)
    {
        foreach (var moves in star.All<Animator>()) moves.SetTrigger("isSpecial");
    }

    /// <summary>Lets this animal step to the front, and the others make room. Does nothing while they are still moving.</summary>
    public void Call(int star)
    {
        if (!IsChanging && star != front && star < stars.Count) Run(Change(star));
    }

    Steps Change(int star)
    {
        IsChanging = true;
        var from = stars.ConvertAll(static s => (s.LocalPosition, s.LocalScale));
        front = star;
        for (float time = 0; time < ChangeSeconds; time += Time.RealStep)
        {
            Place(from, Ease.CubeOut(time / ChangeSeconds));
            yield return NextFrame;
        }
        Place(from, 1);
        IsChanging = false;
        ShowOff(stars[front]);
    }

    void Place(List<(Vector3 At, Vector3 Size)> from, float part)
    {
        for (int i = 0; i < stars.Count; i++)
        {
            var (at, size) = PlaceOf(i);
            (stars[i].LocalPosition, stars[i].LocalScale) = (Vector3.Lerp(from[i].At, at, part), Vector3.Lerp(from[i].Size, new(size), part));
        }
    }
}
