namespace Trovano;

/// <summary>In: begins gently. Out: ends gently. Back and Elastic go past the end and return.</summary>
public enum EaseType
{
    Linear,
    QuadIn, QuadOut, QuadInOut,
    CubeIn, CubeOut, CubeInOut,
    BackIn, BackOut, BackInOut,
    ExpoIn, ExpoOut, ExpoInOut,
    SineIn, SineOut, SineInOut,
    ElasticIn, ElasticOut, ElasticInOut,
    Snap,
}
