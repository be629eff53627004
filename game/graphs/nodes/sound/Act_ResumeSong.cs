namespace Lantern.Graphs;

public sealed class Act_ResumeSong : GraphLogic
{
    public bool Out => true;

    public void In(bool immediate, bool restart) => GameManager.Instance.Audio.ResumeMusic(immediate, restart);
}
