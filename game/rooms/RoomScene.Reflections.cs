using SkiaSharp;

namespace Lantern.Rooms;

// What people throw on floors and into mirrors.
public abstract partial class RoomScene
{
    /// <summary>His shadow falls away from that lamp, wherever he walks.</summary>
    /// <param name="length">From 0 to 2.</param>
    protected ObjectBuilder ShadowOf(string character, SceneObject lamp, float length = 1)
    {
        var shadow = new CharacterShadow
        {
            CharacterName = character,
            LightPoint = lamp,
            ShadowLengthRatio = length,
            ShadowAlfa = .55f,
        };
        // the shadow's measures count downwards, from a man's middle, in thirds of a unit
        var sheet = new SceneObject("ShadowQuad");
        var thing = Add("", 0, 0).With(shadow);
        sheet.Add(ShadowQuad.NewSheet());
        sheet.SetParent(thing);
        (sheet.LocalPosition, sheet.LocalScale) = (new(0, -shadow.NoShadowYCharFeetOffset, 0), new(3, -3, 1));
        return thing;
    }

    /// <summary>He is seen from the other side in that glass, so many pixels to the right and up. What is hung after it lies over it.</summary>
    protected ObjectBuilder ReflectionOf(string character, ObjectBuilder glass, float aside, float up)
    {
        var box = glass.Prop!.Body(Picture);
        var reflection = new SpriteRenderer
        {
            SortingLayer = SortingLayers.Background,
            Color = Color.White with { A = .8f },
            Window = new(ToWorld(new SKPoint(box.Left, box.Bottom)), ToWorld(new SKPoint(box.Right, box.Top))),
        };
        return Add("", 0, 0)
            .With(reflection)
            .With(
                new MirrorCharacterOldLady
                {
                    CharacterName = character,
                    XOffset = aside / Sprite.Unit,
                    YOffset = up / Sprite.Unit,
                }
            );
    }
}
