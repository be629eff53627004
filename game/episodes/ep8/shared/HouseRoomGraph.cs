namespace Lantern.Graphs;

/// <summary>A room of Zavavir's house: the gramophone is heard in all of them.</summary>
public abstract class HouseRoomGraph : Graph
{
    protected const string Whispering = "AMB_VEIL_DOOR_LAYER_1";

    public required List<SceneObject> SpawnPoints;

    protected HouseRoomGraph() => OnRoom(Awake, Start, Exit, Debug);

    protected virtual Chain Awake() => AwakeWith(SpawnPoints, "Zizuvuraz", "zizuvuraz");

    protected abstract Chain Start();

    protected virtual async Chain Exit()
    {
        SendCustomEvent("VALS_STOP", toAll: true);
        RoomExitDone();
    }

    /// <summary>The story so far, for whoever tries the room by itself.</summary>
    protected virtual async Chain Debug() { }

    protected void FollowGramophone() => SendCustomEvent(FlagBoolCheck("GRAMOPHONE_ENABLED") ? "VALS_PLAY" : "VALS_STOP", toAll: true);
}
