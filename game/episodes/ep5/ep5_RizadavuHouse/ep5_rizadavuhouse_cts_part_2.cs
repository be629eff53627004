namespace Lantern.Graphs;

public sealed class ep5_rizadavuhouse_cts_part_2 : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In(SceneObject ZizuvurazWP1)
    {
        await Delay(1);
        await MoveCharacter("Zizuvuraz", ZizuvurazWP1);
        await PlayDialog("ep5_rizadavu_2");
        Raise(Out);
    }
}
