/*
 * Loops the credits song; CreditsRoomGraph does the rest.
 */
namespace Lantern.Graphs;

public sealed class credits_room : CreditsRoomGraph
{
    protected override void PlayMusic() => PlaySong("CREDITS", true);
}
