namespace Lantern.Graphs;

[Palette("_QEV/Audio", "AUD0 Resume Song")]
public sealed class Act_ResumeSong : GraphLogic
{
    public bool Out => true;

    public void In(bool immediate, bool restart) => GameManager.Instance.Audio.ResumeMusic(immediate, restart);
}
