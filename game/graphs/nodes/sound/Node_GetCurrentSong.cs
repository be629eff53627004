namespace Lantern.Graphs;

public sealed class Node_GetCurrentSong : GraphLogic
{
    public bool Out => true;

    public void In(out string song) => song = GameManager.Instance.Audio.CurrentSongName ?? "";
}
