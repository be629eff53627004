/*
 * Reports the room as started, then leaves the music to a nested graph that either resumes or
 * hushes it.
 */
namespace Lantern.Graphs;

/// <summary>A room of the manor.</summary>
public abstract class ManorRoomGraph : Season2RoomGraph
{
    protected override async Chain Start()
    {
        RoomStartDone();
        ResumeMusic();
    }

    protected void ResumeMusic() => Nested<default_resume_music_mansion>().In();

    protected void HushMusic() => Nested<mansion_nomusic_zone>().In();
}
