/*
 * Builds this group of people as static templates: some take an existing template under a new name
 * through As, others get a figure and a voice through Extra. Static fields are filled in text
 * order, so Guardian must stand above GuardianAfterCalm and Guardian2, and HallGuard above
 * StandingGuard. The Asylum list is what the main half of the class reads to build All.
 */
namespace Lantern.Rooms;

// The people of the asylum, of the soldier's tale and of the first dream.
public static partial class Ep5Cast
{
    public static readonly CharacterTemplate Vezir = Regulars.Vezir.As("Vezir", "Vezir").Knowing(Ep5Moves.NailsPlanks);
    /// <summary>
    /// Keeps Vezir's figure and voice; only the stoop of 38 and the name differ.
    /// </summary>
    public static readonly CharacterTemplate PatientBeingDragged = Extra("PatientBeingDragged", People.Vezir with { Stoop = 38 }, Regulars.Vezir.Voice);
    public static readonly CharacterTemplate Guardian = Extra("Guardian", Ep5Inmates.Guardian, new(.84f, .84f, .7f));
    public static readonly CharacterTemplate GuardianAfterCalm = Guardian.As("GuardianAfterCalm", "GuardianAfterCalm");
    public static readonly CharacterTemplate Guardian2 = Guardian.As("Guardian2", "Guardian2");
    public static readonly CharacterTemplate Kid = Extra("Kid", Ep5Inmates.Kid, new(1, .86f, .56f));
    public static readonly CharacterTemplate HallGuard = Extra("HallGuard", Ep5Inmates.HallGuard, new(.66f, .76f, .94f));
    public static readonly CharacterTemplate StandingGuard = HallGuard.As("StandingGuard", "StandingGuard");
    public static readonly CharacterTemplate Veteran = Extra("Veteran", Ep5Inmates.Veteran, new(.92f, .7f, .54f));
    public static readonly CharacterTemplate Painter = Extra("Painter", Ep5Inmates.Painter, new(.9f, .72f, .88f));
    public static readonly CharacterTemplate Collector = Extra("Collector", Ep5Inmates.Collector, new(.82f, .88f, .52f));
    /// <summary>
    /// Made without Extra, so neither IsExtra nor a voice is set here.
    /// </summary>
    public static readonly CharacterTemplate Soldier = new("Soldier", "Soldier", Ep5Inmates.Recruit);
    public static readonly CharacterTemplate WalkingSoldier2 = Extra("WalkingSoldier2", Ep5Inmates.Recruit with { Height = 420, Stoop = 16 }, UiColors.Cream);
    public static readonly CharacterTemplate WalkingSoldier3 = Extra("WalkingSoldier3", Ep5Inmates.Recruit with { Height = 360, Girth = 1.2f }, UiColors.Cream);
    public static readonly CharacterTemplate WalkingSoldier4 = Extra("WalkingSoldier4", Ep5Inmates.Recruit with { Stoop = 28 }, UiColors.Cream);

    /// <summary>
    /// A person declared above reaches All only by being listed here; the field alone is not
    /// enough.
    /// </summary>
    static CharacterTemplate[] Asylum =>
        [Vezir, PatientBeingDragged, Guardian, GuardianAfterCalm, Guardian2, Soldier, WalkingSoldier2, WalkingSoldier3, WalkingSoldier4];

    static CharacterTemplate Extra(string name, Figure figure, Color voice) => new(name, name, figure) { IsExtra = true, Voice = voice };
}
