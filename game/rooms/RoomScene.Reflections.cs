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
        return Add("", 0, 0)
            .With(SeenWithin(glass.Prop!.Body(Picture)))
            .With(
                new MirrorCharacterOldLady
                {
                    CharacterName = character,
                    XOffset = aside / Sprite.Unit,
                    YOffset = up / Sprite.Unit,
                }
            );
    }

    /// <summary>In a tall glass that stands aside, he comes to meet himself at its inner edge.</summary>
    /// <param name="frame">How much of the drawing, on each side, is no glass.</param>
    protected ObjectBuilder ReflectionBeyond(string name, string character, ObjectBuilder glass, float frame)
    {
        var box = glass.Prop!.Body(Picture);
        var edge = box.MidX < Picture.Width / 2f ? box.Right : box.Left;
        var twin = new MirrorCharacter { CharacterName = character, XOffset = 2 * ToWorld(new SKPoint(edge, 0)).X };
        return Add(name, 0, 0).With(SeenWithin(SKRect.Inflate(box, -frame, -frame))).With(twin);
    }

    /// <summary>
    /// All that is written so far changes sides, lettering and light too: the room behind a mirror. Twins share a method that sets their scenery;
    /// doors, areas and close-ups are written after this word, at the places that things then have.
    /// </summary>
    protected void Mirrored()
    {
        Picture.IsMirrored = true;
        foreach (var drawing in Picture.Drawings)
            TurnOver(drawing);
        foreach (var thing in things.Where(thing => thing != cameraObject))
            thing.Tilt(Across(Picture.Width));
        floor = floor == null ? null : [.. Enumerable.Reverse(Across(Picture.Width).MapPoints(floor))];
        (Picture.LeftWall, Picture.RightWall) = (Picture.Width - Picture.RightWall, Picture.Width - Picture.LeftWall);
    }

    static SKMatrix Across(float width) => SKMatrix.CreateScale(-1, 1, width / 2, 0);

    static SpriteRenderer SeenWithin(SKRect glass) =>
        new()
        {
            SortingLayer = SortingLayers.Background,
            Color = Color.White with { A = .8f },
            Window = new(ToWorld(new SKPoint(glass.Left, glass.Bottom)), ToWorld(new SKPoint(glass.Right, glass.Top))),
        };

    void TurnOver(Drawing drawing)
    {
        drawing.Tilt(Across(drawing.Sheet == Drawing.Room ? Picture.Width : Picture.WidthOf(drawing.Sheet)), Picture);
        if (drawing is Prop { IsPerson: true } person)
            person.Flip = !person.Flip;
        foreach (var paper in (drawing as Prop)?.Papers?.Drawings ?? [])
            TurnOver(paper);
    }
}
