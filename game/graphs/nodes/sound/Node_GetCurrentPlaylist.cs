namespace Lantern.Graphs;

/// <summary>Empty while a single song plays.</summary>
public sealed class Node_GetCurrentPlaylist : GraphLogic
{
    public bool Out => true;

    public void In(out string Playlist) => Playlist = GameManager.Instance.Audio.CurrentPlaylistDef?.Id ?? "";
}
