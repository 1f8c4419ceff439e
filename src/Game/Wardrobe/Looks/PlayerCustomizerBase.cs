namespace Trovano;

/// <summary>Dresses anybody with a rider's body: a hat, clothes and a skin colour.</summary>
public class PlayerCustomizerBase : Component
{
    public MeshRenderer? ponytailMeshRenderer, boobsMeshRenderer, bodyMeshRenderer;
    public GameObject? skirtMesh, capeMesh;

    /// <summary>The first one moves with the hair, the second does not.</summary>
    public GameObject? hatAnchor, hatStayOnHeadAnchor;
    public GameObject? chestAnchor, hipAnchor, leftHandAnchor, rightHandAnchor, leftFootAnchor, rightFootAnchor;

    public HatDef? currHatDef;

    /// <summary>The light at the edges of a rider who shows what the player does not own yet. The hat shines more than he does.</summary>
    static readonly Colour rim = Colour.Hex("a46cff"), hatRim = Colour.Hex("ffe562");

    readonly List<GameObject> props = [];

    /// <summary>Builds a rider with these looks, to be shown or filmed.</summary>
    internal static GameObject Build(AnimatorController moves, Action<PlayerCustomizerBase> dress)
    {
        var rider = new GameObject("rider");
        var looks = rider.Add<PlayerCustomizerBase>();
        looks.Wear(rider.Add(RiderLook.Build()).Find("ctrl_main")!);
        dress(looks);
        return rider.And<Animator>(a => a.Controller = moves);
    }

    /// <summary>Finds all parts of a body that RiderLook has built.</summary>
    public void Wear(GameObject body)
    {
        bodyMeshRenderer = body.Get<MeshRenderer>();
        ponytailMeshRenderer = body.Find("ponytail")?.Get<MeshRenderer>();
        boobsMeshRenderer = body.Find("femaleShape")?.Get<MeshRenderer>();
        (skirtMesh, capeMesh) = (body.Find("skirt"), body.Find("cape"));
        (hatAnchor, hatStayOnHeadAnchor) = (body.Find("hatAnchor"), body.Find("hatStayOnHeadAnchor"));
        (chestAnchor, hipAnchor) = (body.Find("chestAnchor"), body.Find("hipAnchor"));
        (leftHandAnchor, rightHandAnchor) = (body.Find("leftHandAnchor"), body.Find("rightHandAnchor"));
        (leftFootAnchor, rightFootAnchor) = (body.Find("leftFootAnchor"), body.Find("rightFootAnchor"));
    }

    public virtual void ActivateHat(HatDef? hatDefPrefab, bool isMale, int skinIndex, int clothesIndex, bool hatUnlocked)
    {
        if (hatDefPrefab is not { Alive: true }) return;
        hatDefPrefab.Shape();
        var worn = hatDefPrefab.Object.Copy(parent: hatDefPrefab.stayOnHead ? hatStayOnHeadAnchor : hatAnchor);
        worn.Name = hatDefPrefab.Object.Name;
        PutDown(worn);
        var hat = currHatDef = worn.Get<HatDef>()!;

        // Things that the player does not own yet are black with a shining rim, and have no particles.
        var (shade, light) = hatUnlocked ? (Colour.White, Colour.Black) : (Colour.Black, rim);
        Hang(hat.chestObject, chestAnchor);
        Hang(hat.hipObject, hipAnchor);
        Hang(hat.leftHandObject, leftHandAnchor);
        Hang(hat.rightHandObject, rightHandAnchor);
        TurnHands(hat.gloves ? null : Joint.Chest);
        Hang(hat.leftFootObject, leftFootAnchor);
        Hang(hat.rightFootObject, rightFootAnchor);
        Colours(worn, shade, hatUnlocked);
        foreach (var prop in props) Colours(prop, shade, hatUnlocked);

        if (bodyMeshRenderer.Live is not { } body) return;
        RiderLook.Dress(body, clothesIndex, skinIndex, hat.useCustomClothes ? hat.customClothes : null);
        (body.Tint, body.Glow) = (shade, light);
        Paint(boobsMeshRenderer, !isMale && !hat.overridesBoobs);
        Paint(ponytailMeshRenderer, !isMale && !hat.overridesPonytail);
        Paint(capeMesh?.Get<MeshRenderer>(), hat.capeActivated);
        Paint(skirtMesh?.Get<MeshRenderer>(), hat.skirtActivated);

        void Paint(MeshRenderer? layer, bool shown)
        {
            if (layer.Alive) (layer.Object.On, layer.Skin, layer.Tint, layer.Glow) = (shown, body.Skin, shade, light);
        }
    }

    /// <summary>Sets what the things in the hands turn with. A flag that turned with the arm would cover the rider's face when he cheers.</summary>
    void TurnHands(Joint? with)
    {
        foreach (var hand in (ReadOnlySpan<GameObject?>)[leftHandAnchor, rightHandAnchor])
            hand.Live?.Get<RigSocket>()?.TurnsWith = with;
    }

    /// <summary>Hangs a thing that came with the hat on a hand, a foot or another place. It disappears together with the hat.</summary>
    void Hang(GameObject? prop, GameObject? anchor)
    {
        if (!prop.Alive || !anchor.Alive) return;
        prop.SetParent(anchor);
        PutDown(prop);
        props.Add(prop);
    }

    static void PutDown(GameObject thing)
    {
        thing.Layer = Layers.Player;
        (thing.LocalPosition, thing.LocalRotation, thing.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

    static void Colours(GameObject thing, Colour shade, bool sparkles)
    {
        foreach (var renderer in thing.All<MeshRenderer>(hidden: true)) (renderer.Tint, renderer.Glow) = (shade, sparkles ? Colour.Black : hatRim);
        foreach (var particles in thing.All<Particles>(hidden: true))
        {
            particles.Object.On = sparkles;
            if (sparkles) particles.Play();
        }
    }

    public void DestroyCurrentHat()
    {
        if (currHatDef is not { Alive: true } hat) return;
        foreach (var prop in props) Remove(prop);
        props.Clear();
        Remove(hat.Object);
        foreach (var layer in (ReadOnlySpan<GameObject?>)[capeMesh, skirtMesh])
            layer.Live?.On = false;
        currHatDef = null;
    }

    /// <summary>A destroyed object is still drawn in this frame, beside the new one, so it is hidden first.</summary>
    static void Remove(GameObject thing)
    {
        if (!thing.Alive) return;
        thing.On = false;
        thing.Destroy();
    }
}
