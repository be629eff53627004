namespace Lantern.Graphs;

public sealed class bedroom : MusicZone
{
    protected override void Choose() => Nested<default_resume_music_mansion>().In();
}
