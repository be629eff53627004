namespace Lantern.Tests;

/// <summary>What a <see cref="ChildProcess"/> runs; the test host does not call it.</summary>
static class Program
{
    static void Main(string[] arguments)
    {
        try
        {
            if (arguments is [nameof(SaveLoopProcess.Save), var records])
                SaveLoopProcess.Save(records);
            if (arguments is [nameof(SaveLoopProcess.QueueWrites), var queue])
                SaveLoopProcess.QueueWrites(queue);
            if (arguments is [nameof(ClaimProcess.ClaimAndLeaveCopy), var claimed])
                ClaimProcess.ClaimAndLeaveCopy(claimed);
            if (arguments is [nameof(GuesthouseTests.Arrive), var folder, var hands])
                GuesthouseTests.Arrive(folder, Enum.Parse<Device>(hands));
        }
        catch (Exception exception)
        {
            Console.WriteLine(exception);
        }
    }
}
