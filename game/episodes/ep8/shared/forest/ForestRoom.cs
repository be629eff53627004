namespace Lantern.Rooms;

/// <summary>The plan of a room of the playwright's forest, in which doors stand about without walls.</summary>
public abstract class ForestRoom : RoomScene
{
    /// <summary>Nothing sets it, so a door that asks for it is always the wrong one.</summary>
    const string Never = "FROM_NO_DOOR";

    const float FarSize = .68f;

    /// <summary>So many have to be taken in their order.</summary>
    internal const int Doors = 5;

    protected void SetStage(int width, Mood mood)
    {
        (Width, Mood) = (width, mood);
        Depth(back: 670, far: FarSize, near: .78f, tone: .08f);
        Glare = 0;
        Walk = $"60,686 {width - 60},686 {width - 60},826 60,826";
    }

    /// <summary>They hang before everything else, so write them last.</summary>
    /// <param name="places">Wherever he stands, one of these strings is in the view.</param>
    protected void WayLamps(params float[] places)
    {
        Cut Lit(int lamps) => places.Aggregate(new Cut(), (cut, x) => cut.Put(Ep8Forest.WayLamps(lamps), x));
        Hang(0, 0, Lit(0), "GFX_WAY_LAMPS")
            .TrueSize()
            .Hidden()
            .States([.. Enumerable.Range(0, Doors + 1).Select(lit => ($"{lit} lit", Lit(lit)))])
            .SharesSavedState();
    }

    /// <summary>The boards of the stage, under a thin fall of paper leaves.</summary>
    protected void LayBoards(float tone)
    {
        Paving(Ground.Boards, $"0,650 {Picture.Width},650 {Picture.Width},1080 0,1080", tone, tone * .45f);
        Paste(
            0,
            0,
            Ep8Forest.Leaves(part => (part * Picture.Width, 750 + 70 * MathF.Sin(part * 977)), 26, 22).Warped(SkiaSharp.SKMatrix.CreateScale(1, .4f, 0, -760)),
            tone * .5f
        );
        FloorMaterial = "FS_LEAVES";
    }

    /// <summary>A cloth of leaves that hangs from the top of the picture in swags.</summary>
    protected void Border(float low, float swag, float tone)
    {
        (float X, float Y) Hem(float part) => (part * Picture.Width, low - 90 * MathF.Abs(MathF.Sin(part * Picture.Width / swag * MathF.PI)));
        var hem = string.Join(' ', Enumerable.Range(0, 81).Select(i => Hem(i / 80f)).Select(at => $"{at.X:0},{-at.Y:0}"));
        Paste(0, 0, Ep8Forest.Leaves(Hem, Picture.Width / 36, 52).Shape($"0,99 {hem} {Picture.Width},99").Fuse(), tone);
    }

    /// <summary>The next door of the order once the flag <paramref name="after"/> is set. The order is eye, flame, bird, bird, eye.</summary>
    protected ObjectBuilder RightDoor<TRoom>(ObjectBuilder door, string after, string sets)
        where TRoom : RoomScene =>
        door.LeadsTo<TRoom>(
                null,
                new ep8_forest_door_Component
                {
                    Correct_Prev_Door_Flag = after,
                    This_door_flag = sets,
                    Next_Room_in_Sequence = typeof(TRoom).Name,
                }
            )
            .StandsOpen();

    protected ObjectBuilder WrongDoor(ObjectBuilder door) => RightDoor<ep8_dForest1>(door, Never, "WRONG_DOOR");

    protected ObjectBuilder SignDoor(float x, int sign, string name, float size = 1, float lean = 0) =>
        Stand(x, Ep8Forest.Door(sign).Sized(size).Leaning(lean), name);

    /// <summary>A picture that covers the view, hidden until a graph shows it.</summary>
    protected ObjectBuilder CloseLook(string name, Cut look) => Card(name, look).Size(1 / FarSize).Tone(.25f).Hidden().NotSaved();
}
