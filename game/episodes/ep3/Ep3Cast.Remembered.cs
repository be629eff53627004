namespace Lantern.Rooms;

// Those whom he only dreams of, or hears through a door.
public static partial class Ep3Cast
{
    public static readonly CharacterTemplate monsignorYoung = Regulars.YoungVerare.As("monsignorYoung", "monsignorYoung") with { Paces = Unhurried };
    public static readonly CharacterTemplate varazaRmb = Regulars.YoungVaraza.As("varazaRmb", "varazaRmb");
    public static readonly CharacterTemplate zavavir = Regulars.YoungZavavir.As("zavavir", "zavavir");
    public static readonly CharacterTemplate student1 = new("student1", "student1", Ep3People.Pupil) { Voice = new(.72f, .86f, .74f) };
    public static readonly CharacterTemplate varazasDad = new("varazasDad", "varazasDad", Ep3People.Father) { Voice = new(.78f, .8f, .86f) };
    public static readonly CharacterTemplate butler = new("butler", "butler", Ep3People.Butler) { Paces = 10, Voice = new(.82f, .82f, .78f) };
}
