namespace Trovano;

sealed partial class Sculptor
{
    /// <summary>Cloth and hair are rounder than hides.</summary>
    const float ClothSoftness = 0.55f;

    /// <summary>A body with its face, and everything that the person wears.</summary>
    public static Model Person(string name, Figure figure, Garment[] worn, Garment[] layers, bool far)
    {
        var sculptor = Standing(figure, [.. worn, .. layers], far);
        sculptor.AddParts(figure);
        foreach (var garment in worn) sculptor.AddGarment(garment);
        sculptor.Shade(floor: null);
        // The face comes after the shading, which would draw the shadow of every eyelash across the cheek.
        sculptor.clay.Append(Face.Build(far), sculptor.headPlace);
        return new(sculptor.clay.Build(name), sculptor.skeleton);
    }

    /// <summary>A garment that can be taken off while the others stay on. It moves with the body's rig.</summary>
    public static Model Layer(string name, Figure figure, Garment layer, bool far)
    {
        var sculptor = Standing(figure, [layer], far);
        sculptor.AddGarment(layer);
        return sculptor.Finish(name, null);
    }

    /// <summary>Something without joints that is held or worn.</summary>
    public static Model Thing(string name, Garment thing, bool far)
    {
        var sculptor = new Sculptor(far) { headPlace = Matrix4x4.CreateTranslation(-Skull.HatPlace) };
        sculptor.clay.Softness = ClothSoftness;
        sculptor.AddGarment(thing);
        return sculptor.Finish(name, null);
    }

    static Sculptor Standing(Figure figure, Garment[] garments, bool far)
    {
        var sculptor = new Sculptor(far) { headPlace = MeshBuilder.Place(figure.Head, 0, size: figure.HeadSize) };
        sculptor.clay.Softness = ClothSoftness;
        sculptor.clay.Grain = 0.015f;
        sculptor.PlaceJoints(figure);
        foreach (var parts in (Parts[])[figure, .. garments])
            foreach (var tube in parts.Tubes)
                if (tube.Joints.Length > 0) sculptor.OnSides(tube, left => sculptor.PlaceJoints(tube, left));
        return sculptor;
    }

    void PlaceJoints(Figure figure)
    {
        Place(Joint.Hips, figure.Hips);
        Place(Joint.Seat, figure.Hips);
        Place(Joint.Chest, figure.Waist);
        foreach (var joint in (Joint[])[Joint.Neck, Joint.Neck2, Joint.Head]) Place(joint, figure.Neck);
        Place(PersonJoint.Hat, figure.Hat);
        foreach (var joint in (Joint[])[PersonJoint.Eyes, PersonJoint.EyeWhites]) Place(joint, Vector3.Transform(Face.BetweenEyes, headPlace));
        Place(PersonJoint.Mouth, Vector3.Transform(Face.UpperLip, headPlace));
        foreach (var (brow, side) in ((Joint, float)[])[(PersonJoint.LeftBrow, -1), (PersonJoint.RightBrow, 1)])
        {
            Place(brow, Vector3.Transform(Face.RightBrow * new Vector3(side, 1, 1), headPlace));
            skeleton.Parents[(int)brow] = Joint.Head;
        }
        skeleton.Parents[(int)Joint.Chest] = Joint.Hips;
        skeleton.Parents[(int)PersonJoint.Hat] = Joint.Head;
        // People have no tail. Its joints move what hangs from their shoulders.
        skeleton.Parents[(int)Joint.Tail1] = Joint.Chest;
        skin = place => JointShare.Between(Joint.Hips, Joint.Chest, figure.Hips.Y, figure.Waist.Y + 0.2f, place.Y);
    }

    void AddGarment(Garment garment)
    {
        AddParts(garment);
        clay.Binding = To(Joint.Head);
        using (clay.At(headPlace))
            foreach (var cap in garment.Caps) clay.Add(cap.Facets(clay.Far));
    }
}
