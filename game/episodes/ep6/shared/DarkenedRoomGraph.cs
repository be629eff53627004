namespace Lantern.Graphs;

/// <summary>A room whose lights are out once Rizadavu is ill: the doctor then comes with the lantern.</summary>
public abstract class DarkenedRoomGraph : Graph
{
    public required List<SceneObject> SpawnPoints;

    protected async Chain Enter(float cameraRise)
    {
        if (!FlagBoolCheck("RIZADAVU_GET_ILL"))
        {
            await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz");
            return;
        }
        await SpawnPlayer(SpawnPoints, "ZizuvurazLantern", "zizuvurazLantern");
        SetRoomCameraParameters(xMaxSpeed: 1, yMaxSpeed: cameraRise);
        EnableNearInteraction(true);
    }
}
