namespace Lantern.Rooms;

/// <summary>The doctor asleep in his chair; over him appear, one at a time, the places of which he speaks.</summary>
public sealed class ep6_hypnosis : Ep6SeanceRoom
{
    protected override void Build()
    {
        Sitting(Asleep);
        Place("SEAGULLS", Knoll(600, 120).Put(House(420, 380, lit: 1), 0, 110, .4f));
        Place("SHORE", Boat());
        Place("WATERFALL", Rock(460, 280, 2));
        Place("TUNNEL", Caverns.CaveMouth(2).Sized(.6f));
        Place("FOREST", Grove(600, 7, 30).Sized(.3f));
        Place("SEA_CAVE", Waves(600));
        Place("PIANO", Piano());
        Place("PIT", Well());
        Place("CRIATURE", Ep6Cast.monster.Figure.Draw(Pose.Idle).Sized(.55f));
        Place("SILENCE", Tree(300).Fallen());
        Place("FOG", Items.Lantern().Sized(2));
        Runs(new ep6_room_Hypnosis_Component(), new ep6_hypnosis_secret_Component());
    }

    void Place(string name, Cut look) => Hang(480, 480, look, "PLACE_" + name).NotSaved().Fades("Appear", 1.5f, 0, 1).Fades("Leave", 1, 1, 0);
}
