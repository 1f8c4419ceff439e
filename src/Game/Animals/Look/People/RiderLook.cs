namespace Trovano;

/// <summary>The rider's body, its clothes and skin colours, and the places where hats and props hang.</summary>
public static class RiderLook
{
    /// <summary>
    /// The rider's inner object, "offset", asleep. Below it "ctrl_main", the body, with its layers "ponytail", "femaleShape",
    /// "skirt" and "cape"; the joint of the throwing hand; and the anchors, named as the props that they carry.
    /// </summary>
    public static GameObject Build()
    {
        var offset = new GameObject("offset");
        var body = offset.Add(PeopleLook.Build("rider", "ctrl_main"));
        // Only some hats come with these.
        foreach (string layer in (string[])["skirt", "cape"]) body.Find(layer)!.On = false;
        var figure = PeopleLook.FigureOf(PeopleLook.Read("rider"));
        Vector3 leftHand = HandOf(body, Joint.ForeLeftKnee), rightHand = HandOf(body, Joint.ForeRightKnee);

        // Hats bounce on a joint of their own; some are made to stay where they are.
        Attach(body, "hatAnchor", Joint.Spare3, Vector3.Zero);
        Attach(body, "hatStayOnHeadAnchor", Joint.Head, figure.Hat - figure.Neck);
        Attach(body, "chestAnchor", Joint.Chest, new(0, 0.35f, 0.3f));
        Attach(body, "hipAnchor", Joint.Hips, new(0.34f, 0, 0));
        Attach(body, "leftHandAnchor", Joint.ForeLeftKnee, leftHand);
        Attach(body, "rightHandAnchor", Joint.ForeRightKnee, rightHand);
        Attach(body, "leftFootAnchor", Joint.HindLeftKnee, new(0, -0.4f, 0));
        Attach(body, "rightFootAnchor", Joint.HindRightKnee, new(0, -0.4f, 0));

        var arm = Attach(body, "ctrl_hips", Joint.Hips, Vector3.Zero).Add(new GameObject("ARM_L")).Add(new GameObject("SKELETON"));
        Attach(arm, "joint_Bottom", Joint.ForeLeftKnee, leftHand);
        return offset;
    }

    /// <summary>How many sets of clothes and how many complexions a player can choose from.</summary>
    public static int ClothesCount => Clothes.Length;
    public static int ComplexionCount => Complexions.Length;

    /// <summary>The colours of a rider. An outfit that comes with a hat goes before the chosen clothes.</summary>
    public static Skin Skin(int clothes, int complexion, SkinColours? outfit = null) =>
        (outfit ?? new()).ToSkin("rider", Clothes[clothes], Complexions[complexion], PeopleLook.Read("rider").Colours);

    static SkinColours[] Clothes => Content.Read<SkinColours[]>("People/Colours/clothes");
    static SkinColours[] Complexions => Content.Read<SkinColours[]>("People/Colours/complexions");

    static Vector3 HandOf(GameObject body, Joint elbow)
    {
        var pivots = body.Get<Rig>()!.Skeleton.Pivots;
        return (pivots[(int)elbow] - pivots[(int)elbow - 1]) * 0.9f;
    }

    static GameObject Attach(GameObject to, string name, Joint joint, Vector3 offset)
    {
        var attached = to.Add(new GameObject(name));
        attached.Add<RigSocket>(s => (s.Joint, s.Offset) = (joint, offset));
        return attached;
    }
}
