using System.Diagnostics.CodeAnalysis;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Lantern.Tests;

/// <summary>Reports under the id of the test that was discovered. One worked out anew can differ, and the host drops results that it does not know.</summary>
[SuppressMessage("Extensibility", "xUnit3001", Justification = "It never leaves the process.")]
sealed class CopiedTest(string id, IMessageSink diagnostics, ITestMethod method, object[]? arguments)
    : XunitTestCase(diagnostics, TestMethodDisplay.ClassAndMethod, TestMethodDisplayOptions.None, method, arguments)
{
    protected override string GetUniqueID() => id;
}
