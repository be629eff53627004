namespace Lantern.Rooms;

static class KeptMoves
{
    /// <summary>Movements that graphs set as states, and that he keeps between visits. He begins with the first.</summary>
    public static ObjectBuilder Keeps(this ObjectBuilder person, params Move[] moves) =>
        person.Does(moves).With(new ObjectStates { States = [.. moves.Select(move => move.Name)] });
}
