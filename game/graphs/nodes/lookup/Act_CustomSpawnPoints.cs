namespace Lantern.Graphs;

/// <summary>The same, for rooms with several entries from one room: the text tells them apart.</summary>
[Palette("_QEV/Scene", "SPW0 Custom Spawn Point")]
public sealed class Act_CustomSpawnPoints : GraphLogic
{
    public bool Out => true;

    public void In(IReadOnlyList<SceneObject>? spawnPoints, string customString, out SceneObject? spawnPoint) =>
        spawnPoint = Act_ChooseSpawnPoint.Choose(spawnPoints, GameManager.Instance.PreviousRoom + customString);
}
