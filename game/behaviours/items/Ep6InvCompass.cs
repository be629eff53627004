using System.Numerics;

namespace Lantern;

/// <summary>A compass that does not point to the north, but to a place in each room.</summary>
public sealed class Ep6InvCompass : Behaviour
{
    public enum CompassStates
    {
        Broken,
        Working,
        Crazy,
    }

    /// <summary>A room can say itself where it points.</summary>
    const string TRACKED_OBJ_NAME = "CompassDirection";

    static readonly Dictionary<string, string> lookup = new()
    {
        ["ep6_library"] = "DOOR_LIBRARY_HALL",
        ["ep6_birdsRoom"] = "DOOR_BIRDSROOM_LIBRARY",
        ["ep6_hall"] = "DOOR_HALL_FRONTYARD",
        ["ep6_upCorridor"] = "DOOR_SQUARE_HALL",
        ["ep6_attic"] = "DOOR_ATTIC_UPCORRIDOR",
        ["ep6_backyard"] = "DOOR_BACKYARD_FRONTYARD",
        ["ep6_garden"] = "DOOR_GARDEN_BACKYARD",
        ["ep6_basement"] = "DOOR_BASEMENT_KITCHEN",
        ["ep6_bedroom"] = "DOOR_BEDROOM_UPCORRIDOR",
        ["ep6_bedroom_posthypnosis"] = "DOOR_BEDROOM_UPCORRIDOR",
        ["ep6_church"] = "DOOR_CHURCH_SQUARE",
        ["ep6_cliff"] = "DOOR_CLIFF_GRAVEYARD",
        ["ep6_cliffHouseExt"] = "DOOR_CLIFFHOUSEXT_MAP",
        ["ep6_cliffHouseInt"] = "DOOR_CLIFFHOUSEINT_CLIFFHOUSEEXT",
        ["ep6_closedRoom"] = "DOOR_CLOSEDROOM_UPCORRIDOR",
        ["ep6_deadEnd"] = "DOOR_DEADEND_BASEMENT",
        ["ep6_downCorridor"] = "DOOR_DOWNCORRIDOR_HALL",
        ["ep6_frontyard"] = "DOOR_FRONTYARD_MAP",
        ["ep6_innRoom"] = "DOOR_INNROOM_MAP",
        ["ep6_kitchen"] = "DOOR_KITCHEN_BACKYARD",
        ["ep6_port"] = "DOOR_PORT_SQUARE",
        ["ep6_pub"] = "DOOR_PUB_SQUARE",
        ["ep6_servantsRoom"] = "DOOR_SERVANTROOM_DOWNCORRIDOR",
        ["ep6_square"] = "DOOR_SQUARE_MAP",
        ["ep6_graveyard"] = "CMB_BURIAL",
    };
    static readonly Dictionary<string, int> lookupNoPlayer = new() { ["ep6_posthypnosis"] = 5 };

    InventoryItem item = null!;
    CompassStates state;
    Routine? turning;
    Room? startingRoom;
    string currentRoomName = "";
    SceneObject? trackedObject;
    SceneObject? player;
    float timeLeft;
    float totalElapsed;

    public float TimePerFrame { get; set; } = .1f;

    /// <summary>The first picture points up, those after it clockwise.</summary>
    public int TotalFrames { get; set; } = 8;
    public int NorthFrame { get; set; }
    public string TrackedObjectName { get; set; } = "CMB_BURIAL";

    public CompassStates State
    {
        get => state;
        set
        {
            state = value;
            Log.Information($"STATE CHANGED TO: {value}");
            if (value == CompassStates.Working)
                Show(NorthFrame);
            else if (value == CompassStates.Broken)
                Show(RoomPicture);
        }
    }

    static string Scene => World.Current.ActiveScene;

    /// <summary>Where it points in a room that tells it nothing.</summary>
    int RoomPicture => lookupNoPlayer.TryGetValue(Scene, out var fixedPicture) ? fixedPicture : Math.Max(0, World.Current.Scenes.IndexOf(Scene)) % TotalFrames;

    protected override void OnCreate()
    {
        item = Get<InventoryItem>()!;
        GameManager.Instance.OnRoomCreated += AwaitRoom;
    }

    protected override void OnDestroy() => GameManager.Instance.OnRoomCreated -= AwaitRoom;

    void AwaitRoom()
    {
        startingRoom = GameManager.Instance.CurrentRoom;
        startingRoom!.OnGraphStart += Enter;
    }

    void Enter()
    {
        startingRoom!.OnGraphStart -= Enter;
        currentRoomName = Scene;
        FindGoal();
        turning ??= StartRoutine(Run());
        State = CompassStates.Working;
    }

    void FindGoal()
    {
        var goal = GameManager.Instance.Logic.FindIndexableItem(TRACKED_OBJ_NAME);
        if (goal == null && lookup.TryGetValue(Scene, out var name))
        {
            TrackedObjectName = name;
            goal = GameManager.Instance.Logic.FindIndexableItem(name);
        }
        if (goal == null)
            return;
        trackedObject = goal.Object;
        player = GameManager.Instance.Logic.PlayerCharacter.OrNull()?.Object ?? player;
    }

    IEnumerator<Wait?> Run()
    {
        while (true)
        {
            if (state == CompassStates.Crazy)
                Swing();
            else if (state == CompassStates.Working)
                Point();
            yield return Wait.Frame;
        }
    }

    void Swing()
    {
        timeLeft -= World.Current.Step;
        totalElapsed += World.Current.Step;
        if (timeLeft >= 0)
            return;
        timeLeft = TimePerFrame;
        var half = TotalFrames / 2f;
        Show((int)(half + half * MathF.Cos(totalElapsed)));
    }

    void Point()
    {
        if (Scene != currentRoomName)
        {
            (trackedObject, player) = (null, null);
            State = CompassStates.Broken;
        }
        if (trackedObject.OrNull() is not { } goal || player.OrNull() is not { } holder)
        {
            Show(RoomPicture);
            return;
        }
        var way = new Vector2(goal.Position.X - holder.Position.X, goal.Position.Y - holder.Position.Y);
        if (way.LengthSquared() > 1)
            Show(PictureOf(way));
    }

    /// <summary>Each covers the directions within half a step of its own.</summary>
    int PictureOf(Vector2 way)
    {
        var clockwise = MathF.Atan2(way.X, way.Y) / MathF.Tau * TotalFrames;
        return ((int)MathF.Round(clockwise) + TotalFrames) % TotalFrames;
    }

    void Show(int picture)
    {
        if (picture != item.InventoryTextureIndex)
            item.SetInventoryTextureIndex(picture);
    }
}
