namespace Lantern.Rooms;

/// <summary>The plan of a room of the playwright's forest, in which doors stand about without walls.</summary>
public abstract class ForestRoom : RoomScene
{
    /// <summary>Nothing sets it, so a door that asks for it is always the wrong one.</summary>
    const string Never = "FROM_NO_DOOR";

    protected void PaintForest(int width, int seed)
    {
        Width = width;
        Mood = Moods.Moss;
        Backlight(width / 2f, 260, width * .6f, .85f);
        for (var x = 60; x < width; x += 310)
            Hang(x, 560, Tree(820 + x % 200, seed + x / 310)).Tone(.5f);
        Fog(300, 620, .8f);
        Meadow();
        FloorMaterial = "FS_LEAVES";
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

    protected ObjectBuilder SignDoor(float x, int sign, string name) => Stand(x, Ep8Stagecraft.SignDoor(sign), name);

    /// <summary>A picture that covers the view, hidden until a graph shows it.</summary>
    protected ObjectBuilder CloseLook(string name, Cut look) => Card(name, look).Tone(.25f).Hidden().NotSaved();
}
