/*
 * Tells JPEG from PNG where a picture's file format is chosen.
 */
namespace Engine;

public enum PictureFormat { Jpeg, Png }
