namespace Lantern.Graphs;

/// <summary>What is heard indoors for as long as the room lasts. It answers the room's exit.</summary>
public abstract class IndoorAmbience : Ep4Control
{
    readonly string sound;

    protected IndoorAmbience([Names(Named.Sound)] string sound)
    {
        this.sound = sound;
        OnRoom(exit: () => ExitStopping(.5f, sound));
    }

    public override void In()
    {
        PlaySound(sound, loop: true);
        PassOn();
    }
}
